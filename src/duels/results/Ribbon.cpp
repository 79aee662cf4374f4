#include "duels/results/Ribbon.h"

#include "stage/Quad.h"
#include "ui/layout/DesignPage.h"
#include "ui/layout/Parts.h"

namespace quorbel {

namespace {
constexpr double LINE = 4, FADE = 70, TEXT_WIDTH = 580, AROUND_TEXT = 34;
}

void Ribbon::build() {
  touchable(false);
  addStripe(0, height_, look_.upper, look_.lower);
  for (const double top : {0.0, height_ - LINE}) addStripe(top, LINE, look_.line, look_.line);
}

SpritePtr Ribbon::saying(const std::string& text, const Look& look) {
  const auto written = paragraph(text, styles::TEXT.white().sized(32), TEXT_WIDTH);
  written->place((DesignPage::WIDTH - TEXT_WIDTH) / 2, AROUND_TEXT);
  auto made = make<Sprite>();
  made->addChildren(make<Ribbon>(look, written->height() + 2 * AROUND_TEXT), written);
  return made;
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
