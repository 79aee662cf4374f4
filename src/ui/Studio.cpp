#include "ui/Studio.h"

#include <algorithm>

#include "core/Dimension.h"
#include "stage/Quad.h"
#include "stage/Stage.h"
#include "stage/Tween.h"
#include "ui/GrayscaleFilter.h"

namespace quorbel {

namespace {

constexpr std::uint32_t CYAN = 0x01A2B6, DEEP = 0x0A5C9E, DARK = 0x403F41, EDGE = 0x403E41;
constexpr double DELTA_Y = 0.45, BACKGROUND_RATIO = 1.109375, UPPER_PART = 0.8, EDGE_HEIGHT = 400;

}  // namespace

double Studio::scale() { return BACKGROUND_RATIO * std::max(1.0, Dimension::scale()); }

void Studio::build() {
  if (look_.up || look_.opacity < 1) addBacking();
  addScene();
  if (look_.grey) addEdges();
}

void Studio::addBacking() {
  auto backing = make<Quad>(Dimension::stageWidth(), Dimension::stageHeight(), look_.grey ? DARK : CYAN);
  for (auto corner : {Quad::BottomLeft, Quad::BottomRight}) backing->corner(corner, look_.grey ? DARK : DEEP);
  addChild(backing);
}

// The middle of the picture, as high as the stage shows of it. Two images, so that the lower can fade out.
void Studio::addScene() {
  const double width = Dimension::stageWidth(), height = Dimension::stageHeight();
  auto upper = picture("background"), lower = picture("background");
  double across = 1, down = 1;
  if (height > width && upper->texture()) {
    across = width / upper->texture()->width() / scale();
    down = std::min(1.0, Dimension::scale());
  }
  const double left = (1 - across) / 2;
  upper->window({left, 0, across, UPPER_PART * down});
  lower->window({left, UPPER_PART * down, across, (1 - UPPER_PART) * down});
  upper->box(width, UPPER_PART * height);
  lower->box(width, (1 - UPPER_PART) * height);
  lower->y(UPPER_PART * height);
  if (look_.up) lower->cornerAlpha({1, 1, 0, 0});
  if (look_.grey) {
    for (const auto& part : {upper, lower}) part->filter(GrayscaleFilter(0.5f, 0.2f, 0.3f));
  }
  scene_ = make<Sprite>();
  scene_->addChildren(upper, lower);
  scene_->alpha(look_.opacity);
  addChild(scene_);
  if (look_.grey) return;
  lights_ = make<StudioLights>(scale());
  scene_->addChild(lights_);
}

void Studio::addEdges() {
  const double width = Dimension::stageWidth();
  auto top = make<Quad>(width, EDGE_HEIGHT, EDGE), bottom = make<Quad>(width, EDGE_HEIGHT, EDGE);
  for (auto corner : {Quad::BottomLeft, Quad::BottomRight}) top->corner(corner, EDGE, 0);
  for (auto corner : {Quad::TopLeft, Quad::TopRight}) bottom->corner(corner, EDGE, 0);
  bottom->y(Dimension::stageHeight() - EDGE_HEIGHT);
  addChildren(top, bottom);
}

void Studio::raiseFrom(double height) {
  const double up = look_.up ? DELTA_Y * UPPER_PART * Dimension::stageHeight() : 0;
  if (!look_.up || look_.slide <= 0) return scene_->y(-up);
  scene_->y(-height);
  auto slide = make<Tween>(scene_.get(), look_.slide, "easeOut");
  slide->y(-up);
  Stage::current()->clock()->add(slide);
}

void Studio::shine(double seconds) {
  if (lights_) lights_->shine(seconds);
}

}  // namespace quorbel
