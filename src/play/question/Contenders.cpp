/*
 * Seats two faces in the header's corners and changes their moods and sizes as time runs out and
 * answers are judged. react() holds its moods against worry() until calm() is called, and seat()
 * works out each place from the size that arrange() stored.
 */
#include "play/question/Contenders.h"

#include "stage/Stage.h"
#include "stage/Tween.h"

namespace quorbel {

namespace {
constexpr int SWEAT = 2;  // seconds before the end
constexpr double SIZE = 0.53;
}  // namespace

void Contenders::build() {
  left_ = make<UserAvatarIcon>(false);
  right_ = make<UserAvatarIcon>(false);
  addChildren(left_, right_);
}

void Contenders::arrange(double width, double height) {
  width_ = width;
  height_ = height;
  for (const auto& icon : {left_, right_}) seat(*icon, 1);
}

void Contenders::show(UserAvatarIcon& icon, const std::shared_ptr<PlayerInfo>& player) {
  icon.visible(player != nullptr);
  if (player) icon.playerInfo(player);
}

void Contenders::worry(int secondsLeft) {
  if (!reacted_) left_->mood(secondsLeft > SWEAT ? Mood::Worried : Mood::Sweating);
}

void Contenders::react(bool isRight) {
  constexpr double FORWARD = 1.08, BACK = 0.85;  // the clock's lamps beside him stay free
  reacted_ = true;
  left_->mood(isRight ? Mood::Triumphant : Mood::Crushed);
  right_->mood(isRight ? Mood::Beaten : Mood::Gloating);
  // Alone, the player changes only his mood and keeps his size.
  if (!hasOpponent()) return;
  auto &winner = isRight ? *left_ : *right_, &loser = isRight ? *right_ : *left_;
  step(loser, BACK);
  step(winner, FORWARD);
}

void Contenders::calm() {
  reacted_ = false;
  for (const auto& icon : {left_, right_}) {
    icon->mood(Mood::Own);
    step(*icon, 1);
  }
}

void Contenders::seat(UserAvatarIcon& icon, double size) {
  // Both shifts are zero at a scale of 0.7 and grow with it; at 1 the inward one is about 1.5.
  const double inwards = 15 * (scale_ - 0.7) * 0.33, down = (height_ - 181) * scale_ * (scale_ - 0.7) * 0.33;
  // The scale comes first, because the width and height read below depend on it.
  icon.scale(size * SIZE * scale_);
  const double side = icon.width() / 2 + inwards;
  icon.place(&icon == left_.get() ? side : width_ - side, icon.height() / 2 + down);
}

void Contenders::step(UserAvatarIcon& icon, double size) {
  constexpr double SECONDS = 0.45;
  auto& clock = *Stage::current()->clock();
  clock.removeTweens(&icon);
  clock.tween(&icon, SECONDS, "easeOutBack")
      ->value([this, &icon] { return icon.scale() / (SIZE * scale_); },
              [this, &icon](double now) { seat(icon, now); }, size);
}

}  // namespace quorbel
