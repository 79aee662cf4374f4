#include "ui/tokens/Token.h"

#include <algorithm>
#include <cmath>

#include "stage/Stage.h"
#include "stage/Tween.h"
#include "ui/tokens/GradientUtil.h"

namespace quorbel {

namespace {

constexpr double DISC = 81, RING = 105, DEGREE = M_PI / 180, STEP = 72 * DEGREE, FIRST_STEP = 0.1;
constexpr std::uint32_t METALS[] = {0xFFC09A, 0xFFFFFF, 0xFFD84A};  // of the star: bronze, silver, gold

ImagePtr pictureAt(const char* name, double x, double y) {
  auto image = picture(name);
  image->place(x, y);
  return image;
}

}  // namespace

void Token::build() {
  const auto base = picture("token_base");
  base->place(RING - base->width(), -106);
  addChild(base);

  for (auto& step : steps_) {
    step = make<Image>(GradientUtil::getTokenPointTexture(RING));
    step->pivotX(GradientUtil::MARGIN);
    step->pivotY(GradientUtil::MARGIN + RING);
    step->visible(false);
    addChild(step);
    if (&step != steps_) continue;
    // The first point slides out from under a piece of the empty ring.
    const auto cover = picture("token_base");
    cover->window({0.037, 0, 0.443, 0.4});
    cover->place(base->x() + 0.037 * base->width(), base->y());
    cover->box(-cover->x(), 0.4 * base->height());
    addChild(cover);
  }

  const auto gloss = pictureAt("token_gradient", -104, -105);
  gloss->alpha(0.6);
  addChild(gloss);
  for (const double degrees : {-90, -18, 126}) {  // before the first point, after it and after the third
    const auto line = picture("token_separator");
    line->width(106);
    line->pivotY(line->height() / 2);
    line->rotation(degrees * DEGREE);
    addChild(line);
  }
  disc_ = make<TokenParts>(DISC);
  addChild(disc_);
  star_ = pictureAt("token_relief", -DISC, -DISC);
  addChild(star_);
  addChild(pictureAt("circle_hotspot", -62, -81));
}

void Token::setPoints(int value, double delay, bool withAnimation) {
  previous_ = points_;
  points_ = value;
  if (change_) change_->cancel();
  if (delay > 0)
    change_ = Stage::current()->clock()->delayCall(
        {this, [this, withAnimation] { showSteps(withAnimation); }}, delay);
  else
    showSteps(withAnimation);
  const int kind = std::max(TokenParts::kindOf(value), TokenParts::UNICOLOR);
  disc_->type(kind);
  star_->color(METALS[kind - TokenParts::UNICOLOR]);
}

void Token::showSteps(bool withAnimation) {
  int moving = 0;
  for (int i = 0; i < STEPS_COUNT; ++i) {
    const auto& step = steps_[i];
    if (auto* shown = Stage::current()) shown->clock()->removeTweens(step.get());
    const bool arrives = withAnimation && i >= previous_ && i < points_;
    step->place(0, 0);
    step->rotation(STEP * i);
    step->visible(i < points_ && !arrives);
    if (arrives) turnIn(i, FIRST_STEP * ++moving);
  }
}

void Token::turnIn(int index, double seconds) {
  Image* step = steps_[index].get();
  auto turn = Stage::current()->clock()->tween(step, seconds);
  turn->delay(index > 0 ? FIRST_STEP : 0).rotation(STEP * index).moveTo(0, 0);
  const auto show = [step, index] {
    step->visible(true);
    step->rotation(index > 0 ? 0 : -STEP);
    if (index == 0) step->place(3, 3);
  };
  turn->onStart = {this, show};
}

void Token::reset() {
  points_ = previous_ = 0;
  if (change_) change_->cancel();
  showSteps(false);
}

Rectangle Token::getTokenBounds() const { return {-DISC, -DISC, 2 * DISC, 2 * DISC}; }

}  // namespace quorbel
