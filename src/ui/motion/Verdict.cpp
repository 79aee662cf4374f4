#include "ui/motion/Verdict.h"

#include <algorithm>
#include <cmath>

#include "core/Dimension.h"
#include "stage/ParticleBurst.h"
#include "stage/Stage.h"
#include "stage/Tween.h"
#include "ui/Pictures.h"
#include "ui/motion/Gleam.h"

namespace quorbel {

namespace {

Emitter flyingStars(double width, double scale, double amount) {
  Emitter stars;
  stars.perSecond = 300 * amount;
  stars.life[0] = 0.8, stars.life[1] = 0.25;
  stars.width = width;
  stars.angle[0] = -M_PI / 2, stars.angle[1] = M_PI * 0.7;
  stars.speed[0] = 540 * scale, stars.speed[1] = 200 * scale;
  stars.gravity = 700 * scale;
  stars.startSize[0] = 64 * scale, stars.startSize[1] = 20 * scale;
  stars.endSize[0] = stars.endSize[1] = 0;  // they shrink instead of fading: gold to the end
  stars.endAlpha = 1;
  return stars;
}

void celebrateAt(int index, const DisplayObject& part, double size) {
  constexpr double SECONDS = 0.12;
  const Rectangle box = part.bounds(part.parent());
  // As large on every page, whatever its own scale.
  const double zoom = part.bounds(Stage::current()).width / box.width;
  throwStars(flyingStars(box.width * 0.7, size * Dimension::relativeScale() / zoom, size), *part.parent(),
             index, box.centre(), SECONDS);
}

}  // namespace

void throwStars(const Emitter& stars, Sprite& parent, int index, Point from, double seconds) {
  const auto burst = make<ParticleBurst>(stars, textureNamed("rating_star"));
  burst->place(from.x, from.y);
  burst->addEventListener(ParticleBurst::COMPLETE,
                          {burst.get(), [burst = burst.get()] { burst->removeFromParent(); }});
  parent.addChildAt(burst, index);
  Stage::current()->clock()->add(burst);
  burst->start(seconds);
}

DisplayPtr shineAround(const DisplayObject& part, double seconds, Ground ground, double size) {
  if (!part.parent()) return nullptr;  // it was chosen, or its time was over, before it had come
  constexpr double REACH = 40, BEAT = 0.4, FADE = 0.1;
  const Point middle = part.middle();  // it may be squashed by the finger
  const double zoom = part.scale(), reach = size * REACH;
  auto light = panel("golden_light", part.width() / zoom + 2 * reach, part.height() / zoom + 2 * reach);
  light->corners(size);
  if (ground == Ground::DARK) light->filter(Filter::light());
  light->scale(zoom);
  light->place(middle.x - light->width() / 2, middle.y - light->height() / 2);
  light->touchable(false);
  part.parent()->addChildAt(light, part.parent()->childIndex(&part));
  auto beats = Stage::current()->clock()->tween(light.get(), seconds);
  beats->value(0, seconds, [light = light.get(), seconds, size](double now) {
    const double beat = 0.5 - 0.5 * std::cos(2 * M_PI * now / BEAT);
    const double least = 0.6 * now / seconds;  // brighter with every beat
    light->alpha(size * (least + (1 - least) * beat) * std::min(1.0, (seconds - now) / FADE));
  });
  beats->onComplete = {light.get(), [light = light.get()] { light->removeFromParent(true); }};
  return light;
}

void stepBack(DisplayObject& part) {
  constexpr double SECONDS = 0.3, PALE = 0.4;
  Stage::current()->clock()->tween(&part, SECONDS)->alpha(PALE);
}

void shrinkAway(DisplayObject& part, double seconds) {
  constexpr double GONE = 0.005;
  auto shrink = Stage::current()->clock()->tween(&part, seconds, "easeInBack");
  shrink->moveTo(part.middle().x, part.middle().y).scale(GONE).alpha(0);
}

void comeBack(DisplayObject& part) {
  Stage::current()->clock()->removeTweens(&part);
  part.alpha(1);
}

void celebrate(const DisplayObject& part, double size) {
  if (part.stage()) celebrateAt(part.parent()->childIndex(&part), part, size);  // else it has gone meanwhile
}

void celebrateBehind(const DisplayObject& part, double size) {
  if (part.stage()) celebrateAt(0, part, size);
}

// By its pivot, so that whoever moves it meanwhile isn't disturbed.
void shakeHead(DisplayObject& part) {
  constexpr double SECONDS = 0.6, WIDTH = 14, TIMES = 3;
  const double rest = part.pivotX();
  auto shake = Stage::current()->clock()->tween(&part, SECONDS);
  shake->value(0, 1, [&part, rest](double way) {
    part.pivotX(rest + WIDTH * (1 - way) * std::sin(way * TIMES * 2 * M_PI));
  });
}

void glint(const Image& part) {
  if (!part.parent()) return;
  constexpr double SECONDS = 0.7;
  const auto light = make<Gleam>(part.texture(), part.bounds(part.parent()));
  part.parent()->addChildAt(light, part.parent()->childIndex(&part) + 1);
  auto run = Stage::current()->clock()->tween(light.get(), SECONDS);
  run->value(0, 1, [light = light.get()](double across) { light->at(across); });
  run->onComplete = {light.get(), [light = light.get()] { light->removeFromParent(true); }};
}

}  // namespace quorbel
