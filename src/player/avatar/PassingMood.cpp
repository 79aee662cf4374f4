#include "player/avatar/PassingMood.h"

#include "player/avatar/AvatarModel.h"
#include "stage/Stage.h"

namespace quorbel {

void PassingMood::show(Mood mood) {
  constexpr double SECONDS = 1.6;
  if (!AvatarModel::isDrawn(face_->avatarStr())) return;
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
