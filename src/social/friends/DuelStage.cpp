#include "social/friends/DuelStage.h"

#include <algorithm>

namespace quorbel {

namespace {
constexpr double SMALLEST = 110, LARGEST = 300, RAYS = 2;  // of the sign
constexpr double ABOVE = 0.75;                             // of the room that it leaves
}  // namespace

void DuelStage::addSign() {
  addRays(LARGEST * RAYS);
  addChild(sign_);
}

void DuelStage::light() {
  sign_->texture(textureNamed(SIGN));
  sign_->sizeToTexture();
  CurtainStage::light();
}

bool DuelStage::hangSign(double bottom) {
  const double room = bottom - VALANCE, size = std::min(room * 0.8, LARGEST);
  for (const DisplayPtr& part : std::initializer_list<DisplayPtr>{sign_, rays()})
    part->visible(size >= SMALLEST);
  sign_->box(size, size);
  sign_->place((WIDTH - size) / 2, VALANCE + (room - size) * ABOVE);
  rays()->scale(size / LARGEST);
  rays()->place(WIDTH / 2, sign_->y() + size / 2);
  return sign_->visible();
}

}  // namespace quorbel
