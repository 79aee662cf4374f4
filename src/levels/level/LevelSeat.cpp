#include "levels/level/LevelSeat.h"

#include "core/Constants.h"
#include "core/Dimension.h"
#include "levels/MapGeometry.h"
#include "levels/level/SeatedFigures.h"
#include "stage/Tween.h"

namespace quorbel {

namespace {
// Tops and scales are those of the corridor's pictures.
constexpr double CHAIR_TOP = 330, FIGURE_TOP = 140, FIGURE_SCALE = 1.3, FIGURE_PLACE = 0.56, LOCK_TOP = 400,
                 HALO_TOP = 90, HALO_SCALE = 2.2;
constexpr double FIGURE_WIDTH = 256, FIGURE_HEIGHT = 512;
constexpr double DARK = 0.9, LIGHT_COMES = 0.5;
constexpr double FLOOR = 700, HELD = 0.94, SINKS = 0.08, SPRINGS = 0.4;
constexpr std::uint32_t BLACK = 0, WHITE = 0xFFFFFF, VEIL = 0x3B3168, HALO = 0xD9A6FF;
}  // namespace

void LevelSeat::build() {
  const double unit = mapBackgroundScale(), width = Dimension::stageWidth();
  const auto put = [&](const ImagePtr& image, double top, double across) {
    image->place((width - image->width()) * across, mapTop() + top * unit);
    body_->addChild(image);
  };
  body_ = make<Sprite>();
  body_->pivotX(width / 2);
  body_->pivotY(mapTop() + FLOOR * unit);
  body_->place(body_->pivotX(), body_->pivotY());
  addChild(body_);
  chair_ = picture("chear", unit);
  figure_ = make<Image>();
  figure_->box(FIGURE_WIDTH, FIGURE_HEIGHT);
  figure_->scale(FIGURE_SCALE * unit);
  lock_ = picture("locked", unit);
  veil_ = make<Quad>(width, Dimension::stageHeight(), VEIL);
  veil_->touchable(false);
  put(chair_, CHAIR_TOP, 0.5);
  body_->addChild(veil_);
  halo_ = picture("limelight", HALO_SCALE * unit);
  halo_->color(HALO);
  put(halo_, HALO_TOP, 0.5);
  put(figure_, FIGURE_TOP, FIGURE_PLACE);
  put(lock_, LOCK_TOP, 0.5);
  setEnabled(false);
}

void LevelSeat::show(const std::string& avatarStr, bool canLoadAvatars) {
  avatarStr_ = avatarStr;
  figure_->texture(
      SeatedFigures::instance().get(avatarStr, {this, &LevelSeat::updateTexture}, canLoadAvatars));
}

void LevelSeat::updateTexture(const TexturePtr& texture, const std::string& avatarStr) {
  if (avatarStr == avatarStr_) figure_->texture(texture);
}

void LevelSeat::setEnabled(bool enabled) {
  lock_->visible(!enabled);
  figure_->color(enabled ? WHITE : BLACK);
  veil_->alpha(enabled ? 0 : DARK);
  halo_->alpha(enabled ? 0 : 1);
}

void LevelSeat::hold(AnimationClock& clock, bool held) {
  clock.removeTweens(body_.get());
  auto change = make<Tween>(body_.get(), held ? SINKS : SPRINGS, held ? "easeOut" : "easeOutBack");
  change->scale(held ? HELD : 1);
  clock.add(change);
}

void LevelSeat::unlock(AnimationClock& clock, Callback<> done) {
  lock_->visible(false);
  auto colour = make<Tween>(figure_.get(), LIGHT_COMES);
  colour->value([] { return 0.0; }, [this](double light) { figure_->color(std::uint32_t(light) * 0x010101); },
                255);
  auto veil = make<Tween>(veil_.get(), LIGHT_COMES);
  veil->alpha(0);
  veil->onComplete = std::move(done);
  auto halo = make<Tween>(halo_.get(), LIGHT_COMES);
  halo->alpha(0);
  clock.add(halo);
  clock.add(colour);
  clock.add(veil);
}

}  // namespace quorbel
