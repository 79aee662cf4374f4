#include "duels/RejoicingFigure.h"

#include <algorithm>
#include <cmath>

#include "core/TextureSettings.h"
#include "player/BasePlayerInfo.h"
#include "stage/Easing.h"

namespace quorbel {

namespace {

constexpr int STEPS = 30;
constexpr Point CHEST{114, 274};                                   // between the shoulders, in his picture
constexpr double SHOULDER = 53;                                    // from there
constexpr Point MASKED_BODY{6, 232};                               // "blank_body", in the same picture
constexpr double RISING = 0.4;                                     // seconds
constexpr double LAP = 0.5, UP = 2.1, SWINGS = 0.2, A_SECOND = 7;  // radians, from where an arm hangs

TexturePtr textureOf(const Bitmap& part) { return Texture::fromBitmap(part, TextureSettings::scale()); }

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
  const bool isMasked = avatar == BasePlayerInfo::EMPTY;
  body_->place(isMasked ? MASKED_BODY.x : 0, isMasked ? MASKED_BODY.y : 0);
  arms_[0]->scaleX(isMasked ? -1 : 1);  // one picture is both of his arms
  if (const auto before = latest_.lock();
      before && before->stage() && before->visible() && before->avatar_ == avatar)
    return goOnFrom(*before);
  if (isMasked) return wear(textureNamed("blank_body"), textureNamed("blank_arm"), textureNamed("blank_arm"));
  wear(nullptr, nullptr, nullptr);
  const auto draw = [avatar](AvatarPainter& painter) {
    Pieces pieces;
    pieces.push_back(painter.seatedWithoutArms(avatar));
    for (const int side : {0, 1}) pieces.push_back(painter.arm(avatar, side));
    return pieces;
  };
  const auto arrive = [this, avatar](const Pieces& pieces) {
    if (avatar != avatar_ || pieces.empty()) return;
    wear(textureOf(pieces[0]), textureOf(pieces[1]), textureOf(pieces[2]));
  };
  drawAside(avatar, TextureSettings::scale(), draw, {this, arrive});
}

void RejoicingFigure::wear(const TexturePtr& body, const TexturePtr& left, const TexturePtr& right) {
  const std::pair<const ImagePtr&, const TexturePtr&> parts[] = {
      {body_, body}, {arms_[0], left}, {arms_[1], right}};
  for (const auto& [image, texture] : parts) {
    image->texture(texture);
    image->sizeToTexture();
  }
  if (isGlad_) begin();
}

void RejoicingFigure::rejoice() {
  isGlad_ = true;
  if (body_->texture() && !visible()) begin();
}

void RejoicingFigure::goOnFrom(const RejoicingFigure& before) {
  wear(before.body_->texture(), before.arms_[0]->texture(), before.arms_[1]->texture());
  begin();
  time_ = before.time_;
  show();
}

void RejoicingFigure::begin() {
  latest_ = sharedOf(this);
  time_ = 0;
  visible(true);
  quiet_->visible(false);
  show();
}

void RejoicingFigure::onFrame(double seconds) {
  if (!visible() || !isGlad_ || !awake()) return;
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
