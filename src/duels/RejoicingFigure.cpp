#include "duels/RejoicingFigure.h"

#include <algorithm>
#include <cmath>

#include "core/TextureSettings.h"
#include "stage/Easing.h"

namespace quorbel {

namespace {

constexpr int STEPS = 30;
constexpr Point CHEST{114, 274};                                   // between the shoulders, in his picture
constexpr double SHOULDER = 53;                                    // from there
constexpr double RISING = 0.4;                                     // seconds
constexpr double LAP = 0.5, UP = 2.1, SWINGS = 0.2, A_SECOND = 7;  // radians, from where an arm hangs

}  // namespace

void RejoicingFigure::build() {
  body_ = make<Image>();
  addChild(body_);
  for (ImagePtr& arm : arms_) {
    arm = make<Image>();
    arm->pivotX(AvatarPainter::ARM_JOINT.x);
    arm->pivotY(AvatarPainter::ARM_JOINT.y);
    addChild(arm);
  }
  arms_[0]->place(CHEST.x - SHOULDER, CHEST.y);
  arms_[1]->place(CHEST.x + SHOULDER, CHEST.y);
  visible(false);
  addFrameListener({this, &RejoicingFigure::onFrame});
}

void RejoicingFigure::dress(const std::string& avatar) {
  if (avatar == avatar_) return;
  avatar_ = avatar;
  isGlad_ = false;
  visible(false);
  for (const ImagePtr& part : {body_, arms_[0], arms_[1]}) part->texture(nullptr);
  const auto draw = [avatar](AvatarPainter& painter) {
    Pieces pieces;
    pieces.push_back(painter.seatedWithoutArms(avatar));
    for (const int side : {0, 1}) pieces.push_back(painter.arm(avatar, side));
    return pieces;
  };
  drawAside(avatar, TextureSettings::scale(), draw, {this, [this, avatar](const Pieces& pieces) {
                                                       if (avatar == avatar_ && !pieces.empty()) wear(pieces);
                                                     }});
}

void RejoicingFigure::wear(const Pieces& pieces) {
  const ImagePtr parts[] = {body_, arms_[0], arms_[1]};
  for (std::size_t i = 0; i < pieces.size(); ++i) {
    parts[i]->texture(Texture::fromBitmap(pieces[i], TextureSettings::scale()));
    parts[i]->sizeToTexture();
  }
  if (isGlad_) begin();
}

void RejoicingFigure::rejoice() {
  isGlad_ = true;
  if (body_->texture() && !visible()) begin();
}

void RejoicingFigure::begin() {
  time_ = 0;
  visible(true);
  quiet_->visible(false);
  show();
}

void RejoicingFigure::onFrame(double seconds) {
  if (!visible() || !awake()) return;
  time_ += seconds;
  if (time_ < RISING || stirs(STEPS)) show();
}

void RejoicingFigure::show() {
  const double up = easing("easeOutBack")(std::min(time_ / RISING, 1.0));
  const double angle = std::lerp(LAP, UP, up) + SWINGS * up * std::sin(A_SECOND * time_);
  arms_[0]->rotation(angle);
  arms_[1]->rotation(-angle);
}

}  // namespace quorbel
