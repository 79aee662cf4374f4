#include "levels/map/CorridorWall.h"

#include <algorithm>
#include <cmath>

#include "core/Dimension.h"
#include "core/TextureSettings.h"
#include "levels/MapGeometry.h"
#include "stage/Quad.h"

namespace quorbel {

namespace {

constexpr std::uint32_t CEILING = 0x0B1450, FLOOR_FAR = 0x1C86CE, FLOOR_NEAR = 0x0A4A8E;
constexpr double FLOOR = 700, CARPET = 990;  // in the wall's pictures
constexpr double NEAR = 3, LOWERED = 1.7, ZOOM = 0.8, BEFORE_ZOOM_IN = 0.1, BEFORE_ZOOM_OUT = 0.8;

}  // namespace

void CorridorWall::build() {
  const double width = Dimension::stageWidth(), height = Dimension::stageHeight();
  addGround();
  for (auto& carpet : carpets_) {
    carpet = picture("carpet", plan_.scale());
    carpet->pivotX(carpet->ownBounds().width / 2);
    carpet->y(mapTop() + CARPET * plan_.scale());
    addChild(carpet);
  }
  for (std::size_t i = 0; i < parts_.size(); ++i) {
    parts_[i] = picture(TextureSettings::mapNames()[i], plan_.scale());
    parts_[i]->y(mapTop());
    addChild(parts_[i]);
  }
  lights_ = make<NicheLights>();
  lights_->scale(plan_.scale());
  lights_->y(mapTop());
  addChild(lights_);
  for (auto& sill : sills_) {
    sill = make<Sill>();
    sill->y(mapTop() + FLOOR * plan_.scale());
    addChild(sill);
  }
  pivotX(width / 2);
  pivotY(height / 2);
  stand(false);
}

// The floor, and more ceiling where the stage is longer than the wall's pictures.
void CorridorWall::addGround() {
  const double width = Dimension::stageWidth(), top = mapTop() + FLOOR * plan_.scale();
  auto floor = make<Quad>(width, Dimension::stageHeight() - top, FLOOR_FAR);
  for (auto corner : {Quad::BottomLeft, Quad::BottomRight}) floor->corner(corner, FLOOR_NEAR);
  floor->y(top);
  addChildren(make<Quad>(width, mapTop(), CEILING), floor);
}

void CorridorWall::scroll(double at) {
  const auto places = plan_.parts(at);
  for (std::size_t i = 0; i < parts_.size(); ++i) parts_[i]->x(places[i]);
  const int page = plan_.pageAt(at);
  lights_->around(page);
  lights_->x(plan_.centre(page) - at);
  const double middle = (at + Dimension::stageWidth() / 2.0 - plan_.centre(0)) / plan_.pageWidth();
  for (std::size_t i = 0; i < carpets_.size(); ++i)
    carpets_[i]->x(plan_.centre(int(std::floor(middle)) + int(i)) - at);
}

void CorridorWall::stand(bool away) {
  visible(!away);
  scale(away ? NEAR : 1);
  place(pivotX(), pivotY() * (away ? LOWERED : 1));
  onZoom();
}

// Who sits in the niche lets go of its sill before that moves away from him and shows the hands in his lap.
// The name stays within the stage, and the wall is gone before only the sill's edge is left of it.
void CorridorWall::onZoom() {
  constexpr double LETS_GO = 0.03, LARGEST_NAME = 1.3, GOES = 1.7, GONE = 1.9;
  for (const auto& sill : sills_) {
    sill->held(std::clamp(1 - (scale() - 1) / LETS_GO, 0.0, 1.0));
    sill->scale(std::min(1.0, LARGEST_NAME / scale()));
  }
  alpha(std::clamp((GONE - scale()) / (GONE - GOES), 0.0, 1.0));
}

TweenPtr CorridorWall::zoom(const char* easing) {
  auto tween = make<Tween>(this, ZOOM, easing);
  tween->onUpdate = {this, &CorridorWall::onZoom};
  return tween;
}

TweenPtr CorridorWall::zoomIn() {
  auto tween = zoom("easeIn");
  tween->delay(BEFORE_ZOOM_IN).scale(NEAR).y(pivotY() * LOWERED);
  return tween;
}

TweenPtr CorridorWall::zoomOut() {
  auto tween = zoom("easeOut");
  tween->delay(BEFORE_ZOOM_OUT).scale(1).y(pivotY());
  tween->onStart = {this, [this] { visible(true); }};
  return tween;
}

}  // namespace quorbel
