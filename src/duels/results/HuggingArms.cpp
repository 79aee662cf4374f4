#include "duels/results/HuggingArms.h"

#include <cmath>

#include "core/TextureSettings.h"
#include "player/avatar/AvatarModel.h"

namespace quorbel {

namespace {
constexpr const char* SUIT = "v3:1/1/1/1/1/1/1/36/1/1/1|";
constexpr Point WRIST{17, 81};  // of a hanging arm, outwards and down from its joint
constexpr double SLEEVE = 110;  // of its picture's height
}  // namespace

void HuggingArms::build() {
  for (ImagePtr& arm : arms_) {
    arm = make<Image>();
    arm->pivotX(AvatarPainter::ARM_JOINT.x);
    arm->pivotY(AvatarPainter::ARM_JOINT.y);
    arm->scaleX(size_);
    addChild(arm);
  }
}

void HuggingArms::dress(const std::string& avatar) {
  const std::string dressed = AvatarModel::isDrawn(avatar) ? avatar : SUIT;
  if (dressed == avatar_) return;
  avatar_ = dressed;
  for (const ImagePtr& arm : arms_) arm->texture(nullptr);
  const auto draw = [dressed](AvatarPainter& painter) {
    Pieces pieces;
    for (const int side : {0, 1}) pieces.push_back(painter.arm(dressed, side));
    return pieces;
  };
  const auto onDrawn = [this, dressed](const Pieces& pieces) {
    if (dressed == avatar_) wear(pieces);
  };
  drawAside(dressed, TextureSettings::scale(), draw, {this, onDrawn});
}

void HuggingArms::wear(const Pieces& pieces) {
  for (std::size_t i = 0; i < pieces.size(); ++i) {
    arms_[i]->texture(Texture::fromBitmap(pieces[i], TextureSettings::scale()));
    arms_[i]->sizeToTexture();
    const Rectangle whole = arms_[i]->ownBounds();
    arms_[i]->window({0, 0, 1, SLEEVE / whole.height});
    arms_[i]->box(whole.width, SLEEVE);
  }
}

void HuggingArms::reach(int side, Point shoulder, Point wrist) {
  const double across = wrist.x - shoulder.x, down = wrist.y - shoulder.y;
  Image& arm = *arms_[side];
  arm.place(shoulder.x, shoulder.y);
  arm.rotation(std::atan2(down, across) - std::atan2(WRIST.y, side == 0 ? -WRIST.x : WRIST.x));
  arm.scaleY(std::hypot(across, down) / std::hypot(WRIST.x, WRIST.y));
}

}  // namespace quorbel
