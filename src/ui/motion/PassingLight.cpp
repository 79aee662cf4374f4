#include "ui/motion/PassingLight.h"

#include <algorithm>

#include "core/Dimension.h"
#include "stage/Stage.h"

namespace quorbel {

namespace {
constexpr double EVERY = 5, SPARKLE_PADDING = 4, START = -100, FOOT = 150, TILT = 0.785 * 3.14159265358979;
}

void PassingLight::build() {
  touchable(false);
  light_ = picture("panel_diag_sparkle");
  light_->width(light_->width() * 1.2 * Dimension::relativeScale());
  light_->height(400 * Dimension::relativeScale());
  light_->rotation(TILT);
  addChild(light_);
  rest();
  addEventListener(REMOVED_FROM_STAGE, {this, &PassingLight::rest});
  beat_ = Stage::current()->clock()->delayCall({this, &PassingLight::sweep}, EVERY, 0);
}

void PassingLight::cover(double width, double height) {
  width_ = width;
  light_->y(std::max(height, FOOT));  // it rises from there to the upper left
  clipRect(
      Rectangle{SPARKLE_PADDING, SPARKLE_PADDING, width - 2 * SPARKLE_PADDING, height - 2 * SPARKLE_PADDING});
}

void PassingLight::rest() {
  if (auto* shown = Stage::current()) shown->clock()->removeTweens(light_.get());
  light_->x(START);
  light_->alpha(0);
}

void PassingLight::sweep() {
  if (!stage() || !awake() || !parent()->touchable()) return;
  rest();
  auto add = [this](double seconds, double delay) -> Tween& {
    auto tween = make<Tween>(light_.get(), seconds);
    tween->delay(delay);
    Stage::current()->clock()->add(tween);
    return *tween;
  };
  add(0.4, 0).x(width_ * 2.3 + 50);
  add(0.05, 0.1).alpha(0.8);
  add(0.05, 0.35).alpha(0);
}

void PassingLight::dispose() {
  if (disposed()) return;
  beat_->cancel();
  rest();
  Sprite::dispose();
}

}  // namespace quorbel
