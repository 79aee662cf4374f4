#include "duels/RejoicingFigure.h"

#include <algorithm>
#include <cmath>
#include <exception>

#include "core/ClipLibraryManager.h"
#include "core/TextureSettings.h"
#include "device/EventLoop.h"
#include "device/Worker.h"
#include "player/PlayerInfo.h"
#include "player/avatar/AvatarModel.h"
#include "player/avatar/AvatarPainter.h"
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

struct RejoicingFigure::Drawn {
  Bitmap body, left, right;
};

std::shared_ptr<const RejoicingFigure::Drawn> RejoicingFigure::draw(const ClipLibrary& library,
                                                                    const std::string& avatar) {
  try {
    AvatarPainter painter(library, TextureSettings::scale());
    return std::make_shared<Drawn>(painter.seatedWithoutArms(avatar), painter.arm(avatar, 0),
                                   painter.arm(avatar, 1));
  } catch (const std::exception&) {
    return nullptr;
  }
}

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
  const bool isMasked = avatar == PlayerInfo::EMPTY;
  body_->place(isMasked ? MASKED_BODY.x : 0, isMasked ? MASKED_BODY.y : 0);
  arms_[0]->scaleX(isMasked ? -1 : 1);  // one picture is both of his arms
  if (isMasked) return wear(textureNamed("blank_body"), textureNamed("blank_arm"), textureNamed("blank_arm"));
  wear(nullptr, nullptr, nullptr);
  const auto library = ClipLibraryManager::getInstance().getLibrary("avatar");
  if (!library || !AvatarModel::isDrawn(avatar)) return;
  const Callback<const std::shared_ptr<const Drawn>&> arrive{
      this, [this, avatar](const std::shared_ptr<const Drawn>& drawn) {
        if (!drawn || avatar != avatar_) return;
        wear(textureOf(drawn->body), textureOf(drawn->left), textureOf(drawn->right));
      }};
  Worker::run([library, avatar, arrive] {
    EventLoop::post([arrive, drawn = draw(*library, avatar)] { arrive(drawn); });
  });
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
