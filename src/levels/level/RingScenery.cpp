#include "levels/level/RingScenery.h"

#include "core/Dimension.h"
#include "stage/Tween.h"
#include "ui/Pictures.h"

namespace quorbel {

namespace {
constexpr double OUTSIDE = 1.3;  // of its size: there nobody sees it
constexpr double LEAVES = 0.25;  // of the stage's time: it is gone before that has become small
}  // namespace

void RingScenery::build() {
  touchable(false);
  addCamera();
  hangCurtains();
  alpha(0);
  scale(OUTSIDE);
}

void RingScenery::hangCurtains() {
  constexpr double WIDTH = 0.3, BEYOND = 0.02;  // of the stage
  const double width = Dimension::stageWidth(), height = Dimension::stageHeight();
  for (const double side : {-1.0, 1.0}) {
    const auto drape = picture("drape");
    const double scale = WIDTH * width / drape->width();
    drape->scale(scale);
    drape->scaleX(-side * scale);
    drape->place(side * (0.5 + BEYOND) * width, -(0.5 + BEYOND) * height);
    addChild(drape);
  }
}

void RingScenery::addCamera() {
  constexpr double EDGE = 6, TALL = 168;  // the last one above the floor: the guide's bubble hides it whole
  const double scale = Dimension::relativeScale();
  const auto camera = picture("camera", scale);
  camera->place(Dimension::stageWidth() / 2.0 - camera->width() - EDGE * scale,
                Dimension::stageHeight() / 2.0 - TALL * scale);
  addChild(camera);
}

void RingScenery::set(AnimationClock& clock, bool there, double seconds) {
  clock.removeTweens(this);
  auto change = make<Tween>(this, there ? seconds : LEAVES * seconds, "easeOut");
  change->scale(there ? 1 : OUTSIDE).alpha(there ? 1 : 0);
  clock.play(change);
}

}  // namespace quorbel
