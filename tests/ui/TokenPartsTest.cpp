/*
 * Draws a two-coloured token and reads the blue of pixels four to either side of its middle, at
 * three heights, to check that the colours meet in a vertical line.
 */
#include "ui/tokens/TokenParts.h"

#include "ui/UiTest.h"

using namespace quorbel;

namespace {

using TokenPartsTest = UiTest;

TEST_F(TokenPartsTest, TwoColoursMeetInAnUprightLine) {
  auto token = make<TokenParts>(81);
  token->scale(3);
  token->type(TokenParts::BICOLOR);
  token->place(320, 500);
  stage_->addChild(token);
  stage_->draw();
  const Bitmap picture = stage_->picture();
  for (const int y : {280, 500, 720}) {
    const auto blue = [&](int x) { return picture.pixels()[y * 640 + x] & 255; };
    EXPECT_GT(blue(316), 140u) << "grey, at " << y;
    EXPECT_LT(blue(324), 110u) << "red, at " << y;
  }
}

}  // namespace
