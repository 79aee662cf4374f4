#include "levels/map/CorridorFader.h"

#include <algorithm>

#include "core/Dimension.h"
#include "stage/Quad.h"

namespace quorbel {

namespace {
constexpr std::uint32_t DARK = 0x14122E;
constexpr double DEEPEST = 0.55, SOFT_EDGE = 0.7;  // the edge's width in stages
}  // namespace

void CorridorFader::build() {
  const double width = Dimension::stageWidth(), height = Dimension::stageHeight();
  auto edge = make<Quad>(width * SOFT_EDGE, height, DARK), deep = make<Quad>(width * 2, height, DARK);
  edge->corner(Quad::TopLeft, DARK, 0);
  edge->corner(Quad::BottomLeft, DARK, 0);
  edge->corner(Quad::TopRight, DARK, DEEPEST);
  edge->corner(Quad::BottomRight, DARK, DEEPEST);
  deep->alpha(DEEPEST);
  deep->x(edge->width());
  addChildren(edge, deep);
  touchable(false);
}

// Once the soft edge is out of sight the dark stays, however far the corridor goes on.
void CorridorFader::begin(double x) {
  this->x(std::max(x, -SOFT_EDGE * Dimension::stageWidth()));
  visible(x < Dimension::stageWidth());
}

}  // namespace quorbel
