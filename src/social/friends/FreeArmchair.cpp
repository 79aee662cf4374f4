#include "social/friends/FreeArmchair.h"

#include "player/UserInfo.h"

namespace quorbel {

namespace {
constexpr Point SEATS{500, 250}, HEAD{124, 78};  // the picture's size; where the player's face is on it
constexpr double FACE = 0.53, BELOW = 33, BEAM = 230;
}  // namespace

void FreeArmchair::build() {
  DuelStage::build();
  const double left = (WIDTH - SEATS.x) / 2;
  for (const double middle : {HEAD.x, SEATS.x - HEAD.x}) addBeam(left + middle, BEAM);
  addSign();
  face_ = make<UserAvatarIcon>(false);
  face_->scale(FACE);
  face_->place(HEAD.x, HEAD.y);
  seats_->addChildren(chairs_, face_);
  addChild(seats_);
}

void FreeArmchair::light() {
  chairs_->texture(textureNamed(CHAIRS));
  chairs_->sizeToTexture();
  face_->playerInfo(UserInfo::instance());  // with the face of today
  DuelStage::light();
}

void FreeArmchair::tall(double height) {
  DuelStage::tall(height);
  seats_->place((WIDTH - SEATS.x) / 2, height - SEATS.y - BELOW);
  hangSign(seats_->y());
}

}  // namespace quorbel
