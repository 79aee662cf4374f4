#include "ui/motion/PassingLight.h"

#include <algorithm>
#include <cmath>

#include "core/Dimension.h"
#include "stage/Stage.h"

namespace quorbel {

namespace {

constexpr double EVERY = 5, SPARKLE_PADDING = 4, START = -100, LOWEST = 150, TILT = 0.785 * M_PI;
constexpr double SIDE = 1, ROUND = 31, FOOT = 15;  // within the padding: a button's face, and below it

// Only what falls on the face, the parent's clip, is drawn: in strips, each no wider than the face is there.
class Streak : public Image {
 public:
  Streak() : Image(textureNamed("panel_diag_sparkle")) {}
  void render(Painter& painter) override {
    constexpr int STRIPS = 40;
    const Rectangle face = *parent()->clipRect();
    const double round = std::min(ROUND * Dimension::relativeScale(), face.height / 2);
    const Matrix inwards = matrix().inverted();
    const auto edge = [&](double side, int strip) {
      const double down = face.height * strip / STRIPS, height = face.y + down;
      const double beyond = std::max(round - std::min(down, face.height - down), 0.0);
      const double corner = SIDE + round - std::sqrt(round * round - beyond * beyond);
      const double wanted = x() - (height - y()) * std::tan(TILT) + side / std::cos(TILT);
      return inwards.apply({std::clamp(wanted, face.x + corner, face.right() - corner), height});
    };
    const double wide = ownBounds().width * scaleX();
    for (int i = 0; i < STRIPS; ++i)
      renderPart(painter, {edge(0, i), edge(wide, i), edge(0, i + 1), edge(wide, i + 1)});
  }
};

}  // namespace

void PassingLight::build() {
  touchable(false);
  light_ = make<Streak>();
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
  light_->y(std::max(height, LOWEST));  // it rises from there to the upper left
  clipRect(Rectangle{SPARKLE_PADDING, SPARKLE_PADDING, width - 2 * SPARKLE_PADDING,
                     height - SPARKLE_PADDING - FOOT * Dimension::relativeScale()});
}

void PassingLight::rest() {
  if (auto* shown = Stage::current()) shown->clock()->removeTweens(light_.get());
  light_->x(START);
  light_->alpha(0);
}

void PassingLight::sweep() {
  if (!stage() || !awake() || !parent()->touchable()) return;
  rest();
  auto& clock = *Stage::current()->clock();
  clock.tween(light_.get(), 0.4)->x(width_ * 2.3 + 50);
  clock.tween(light_.get(), 0.05)->delay(0.1).alpha(0.8);
  clock.tween(light_.get(), 0.05)->delay(0.35).alpha(0);
}

void PassingLight::dispose() {
  if (disposed()) return;
  beat_->cancel();
  rest();
  Sprite::dispose();
}

}  // namespace quorbel
