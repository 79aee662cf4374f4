#include "social/friends/FreeArmchair.h"

#include <algorithm>

#include "player/UserInfo.h"

namespace quorbel {

namespace {
constexpr Point SEATS{500, 250}, HEAD{124, 78};  // the picture's size; where the player's face is on it
constexpr double FACE = 0.53, BELOW = 12, BEAM = 230;
constexpr double VALANCE = 50, SMALLEST = 110, LARGEST = 250, RAYS = 2.2;  // of the sign
}  // namespace

void FreeArmchair::build() {
  CurtainStage::build();
  const double left = (WIDTH - SEATS.x) / 2;
  for (const double middle : {HEAD.x, SEATS.x - HEAD.x}) addBeam(left + middle, BEAM);
  addRays(LARGEST * RAYS);
  face_ = make<UserAvatarIcon>(false);
  face_->scale(FACE);
  face_->place(HEAD.x, HEAD.y);
  seats_->addChildren(chairs_, face_);
  addChildren(sign_, seats_);
}

void FreeArmchair::light() {
  for (const auto& [part, name] : {std::pair{chairs_, CHAIRS}, {sign_, SIGN}}) {
    part->texture(textureNamed(name));
    part->sizeToTexture();
  }
  face_->playerInfo(UserInfo::instance());  // with the face of today
  CurtainStage::light();
}

void FreeArmchair::tall(double height) {
  CurtainStage::tall(height);
  seats_->place((WIDTH - SEATS.x) / 2, height - SEATS.y - BELOW);
  const double room = seats_->y() - VALANCE, size = std::min(room * 0.8, LARGEST);
  for (const DisplayPtr& part : std::initializer_list<DisplayPtr>{sign_, rays()})
    part->visible(size >= SMALLEST);
  sign_->box(size, size);
  sign_->place((WIDTH - size) / 2, VALANCE + (room - size) / 2);
  rays()->scale(size / LARGEST);
  rays()->place(WIDTH / 2, VALANCE + room / 2);
}

}  // namespace quorbel
