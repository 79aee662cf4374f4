#include "duels/results/Ribbon.h"

#include "stage/Quad.h"
#include "ui/layout/DesignPage.h"

namespace quorbel {

namespace {
constexpr double LINE = 4, FADE = 70;
constexpr std::uint32_t UPPER = 0x6A1FB8, LOWER = 0x4E1296, GOLD = 0xFFCB3D;
}  // namespace

void Ribbon::build() {
  touchable(false);
  addStripe(0, height_, UPPER, LOWER);
  for (const double top : {0.0, height_ - LINE}) addStripe(top, LINE, GOLD, GOLD);
}

void Ribbon::addStripe(double top, double height, std::uint32_t upper, std::uint32_t lower) {
  const struct {
    double left, right, leftAlpha, rightAlpha;
  } parts[] = {{0, FADE, 0, 1},
               {FADE, DesignPage::WIDTH - FADE, 1, 1},
               {DesignPage::WIDTH - FADE, DesignPage::WIDTH, 1, 0}};
  for (const auto& part : parts) {
    auto stripe = make<Quad>(part.right - part.left, height);
    stripe->place(part.left, top);
    stripe->corner(Quad::TopLeft, upper, part.leftAlpha);
    stripe->corner(Quad::BottomLeft, lower, part.leftAlpha);
    stripe->corner(Quad::TopRight, upper, part.rightAlpha);
    stripe->corner(Quad::BottomRight, lower, part.rightAlpha);
    addChild(stripe);
  }
}

}  // namespace quorbel
