#include "player/avatar/PassingMood.h"

#include "core/Constants.h"
#include "stage/Stage.h"

namespace quorbel {

void PassingMood::show(Mood mood) {
  constexpr double SECONDS = 1.6;
  if (!face_->avatarStr().starts_with(Constants::AVATAR_MODEL_VERSION)) return;
  face_->mood(mood);
  if (calm_) calm_->cancel();
  calm_ = Stage::current()->clock()->delayCall({this, &PassingMood::settle}, SECONDS);
}

void PassingMood::settle() {
  const auto calm = std::exchange(calm_, nullptr);
  if (!calm) return;
  calm->cancel();
  face_->mood(Mood::Own);
}

}  // namespace quorbel
