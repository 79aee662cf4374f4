#include "duels/ChampionBackground.h"

#include <algorithm>

#include "core/Dimension.h"
#include "core/Game.h"
#include "ui/Studio.h"

namespace quorbel {

namespace {
constexpr double PODIUM = 650 / ChampionBackground::BACKGROUND_H;
constexpr double COVERED = 194 / ChampionBackground::BACKGROUND_H;  // the lowest part of the picture
constexpr std::uint32_t FLOOR = 0x32086A, DEPTH = 0x1C0440;
}  // namespace

void ChampionBackground::build() {
  const double width = Dimension::stageWidth(), stage = Dimension::stageHeight(),
               height = height_ * Dimension::relativeScale2();
  picture_ = picture("championBackground");
  const double part = std::min(width / BACKGROUND_W, 1.0) * height_ / stage;
  picture_->window({(1 - part) / 2, 0, part, 1});
  picture_->box(width, height);
  auto floor = make<Quad>(width, COVERED * height, DEPTH);  // fades out before the picture ends
  floor->corner(Quad::TopLeft, FLOOR, 0);
  floor->corner(Quad::TopRight, FLOOR, 0);
  floor->y((1 - COVERED) * height);
  addChildren(make<Quad>(width, stage, DEPTH), picture_, floor);
  addHall(stage);
}

// The floor comes out of that darkness again towards the audience.
void ChampionBackground::addHall(double stage) {
  constexpr double EDGE = 0.035;  // of the floor's picture: an edge that low stages would show
  const auto hall = Studio::floor(Studio::VIOLET);
  for (int i = 0; i < hall->numChildren(); ++i) {
    auto& half = static_cast<Image&>(*hall->childAt(i));
    const double whole = half.height(), seen = std::min((stage - half.y()) / whole, 1.0) - EDGE;
    half.window({0, EDGE, 1, seen});
    half.box(half.ownBounds().width, seen * half.ownBounds().height);
    half.y(half.y() + EDGE * whole);
    half.cornerAlpha({0, 0, 1, 1});
  }
  addChild(hall);
}

double ChampionBackground::podium() const { return PODIUM * height_ * Dimension::relativeScale2(); }

}  // namespace quorbel
