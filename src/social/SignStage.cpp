#include "social/SignStage.h"

#include <algorithm>

namespace quorbel {

namespace {
constexpr double SMALLEST = 110, LARGEST = 300, RAYS = 2;  // of the sign
constexpr double ABOVE = 0.75;                             // of the room that it leaves
}  // namespace

void SignStage::addSign() {
  addRays(LARGEST * RAYS);
  addChild(image_);
}

void SignStage::light() {
  image_->texture(textureNamed(sign_));
  image_->sizeToTexture();
  CurtainStage::light();
}

bool SignStage::hangSign(double bottom) {
  const double room = bottom - VALANCE, size = std::min(room * 0.8, LARGEST);
  for (const DisplayPtr& part : std::initializer_list<DisplayPtr>{image_, rays()})
    part->visible(size >= SMALLEST);
  image_->box(size, size);
  image_->place((WIDTH - size) / 2, VALANCE + (room - size) * ABOVE);
  rays()->scale(size / LARGEST);
  rays()->place(WIDTH / 2, image_->y() + size / 2);
  return image_->visible();
}

}  // namespace quorbel
