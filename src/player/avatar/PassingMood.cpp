/*
 * Puts a mood on a face and takes it off again after a delay. show() and blink() both go through
 * take(), which starts the timer that ends in settle(). `calm_` holds that timer and so also tells
 * whether a mood is showing.
 */
#include "player/avatar/PassingMood.h"

#include "player/avatar/AvatarModel.h"
#include "stage/Stage.h"

namespace quorbel {

void PassingMood::show(Mood mood) {
  constexpr double SECONDS = 1.6;
  take(mood, SECONDS);
}

void PassingMood::take(Mood mood, double seconds) {
  if (!AvatarModel::isDrawn(face_->avatarStr())) return;
  face_->mood(mood);
  // Otherwise the timer of the former mood would end the new one too early.
  if (calm_) calm_->cancel();
  calm_ = Stage::current()->clock()->delayCall({this, &PassingMood::settle}, seconds);
}

void PassingMood::settle() {
  const auto calm = std::exchange(calm_, nullptr);
  if (!calm) return;
  calm->cancel();
  face_->mood(Mood::Own);
}

void PassingMood::blinkEvery(double seconds) {
  Stage::current()->clock()->delayCall({this, &PassingMood::blink}, seconds, 0);
}

void PassingMood::blink() {
  constexpr double SHUT = 0.1, PATIENCE = 20;  // seconds
  // A blink would replace a mood that is showing and cut it short.
  if (calm_ || !face_->awake() || !face_->stage() || face_->stage()->untouched() > PATIENCE) return;
  if (!AvatarModel::isDrawn(face_->avatarStr())) return;
  AvatarModel look;
  look.initFromString(face_->avatarStr());
  if (!look.laughs()) take(Mood::Blinking, SHUT);
}

}  // namespace quorbel
