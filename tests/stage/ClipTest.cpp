#include "stage/clips/Clip.h"

#include <cairo.h>
#include <gtest/gtest.h>

#include "device/Bitmap.h"
#include "stage/clips/ClipLibrary.h"

namespace quorbel {
namespace {

const char* const kSquare = "draw shape M 0 0 L 4 0 L 4 4 L 0 4 Z . solid ffffffff none 0\n";

std::string library() {
  return std::string("clips 1\nsymbol square 1 frame 1 - ") + kSquare +
         "symbol lamp 3 frame 1 - clip bulb square - 1 0 0 1 0 0\n"
         "frame 2 on clip bulb square - 1 0 0 1 4 0 clip glow square - 1 0 0 1 0 0\n"
         "symbol hidden 2 frame 2 - clip - square - 1 0 0 1 0 0\n"
         "symbol cut 1 bounds 0 0 30 10 frame 1 - clip coat square border 2 0 0 2 0 0\n"
         "clip border hidden - 1 0 0 1 0 0\n";
}

std::uint32_t pixel(const Clip& clip, int x, int y) {
  Bitmap bitmap(16, 16);
  bitmap.draw([&](cairo_t* cairo) {
    clip.draw(cairo);
    EXPECT_FALSE(cairo_has_current_point(cairo)) << "the next one to draw would draw this shape too";
  });
  return bitmap.pixels()[y * 16 + x];
}

TEST(Clip, ShowsTheChildrenOfTheFrameAtOnceAndStaysInsideItsFrames) {
  auto clip = ClipLibrary::parse(library())->create("lamp");
  ASSERT_TRUE(clip);
  clip->gotoAndStop("on");
  EXPECT_EQ(clip->currentFrame(), 2);
  EXPECT_TRUE(clip->getChildByName("glow"));
  clip->gotoAndStop("no such label");
  EXPECT_EQ(clip->currentFrame(), 2);
  clip->gotoAndStop(99);
  EXPECT_EQ(clip->currentFrame(), 3);
  EXPECT_EQ(clip->numChildren(), 0);
  clip->gotoAndStop(-5);
  EXPECT_EQ(clip->currentFrame(), 1);
  EXPECT_FALSE(clip->getChildByName("glow"));
}

TEST(Clip, TintsReachNestedDrawingsAndAreLimited) {
  auto clip = ClipLibrary::parse(library())->create("lamp");
  clip->colorTransform.offset[0] = -1;
  clip->getChildByName("bulb")->colorTransform.offset[1] = -2;
  EXPECT_EQ(pixel(*clip, 1, 1), 0xFF0000FFu);
}

TEST(Clip, MaskCutsItsSibling) {
  auto clip = ClipLibrary::parse(library())->create("cut");
  EXPECT_EQ(pixel(*clip, 1, 1), 0u) << "an empty mask lets nothing through";
  clip->getChildByName("border")->gotoAndStop(2);
  EXPECT_EQ(pixel(*clip, 1, 1), 0xFFFFFFFFu);
  EXPECT_EQ(pixel(*clip, 6, 6), 0u);
}

TEST(Clip, WidthIsWhatTheSymbolSaysTimesItsScale) {
  auto parsed = ClipLibrary::parse(library());
  Clip holder;
  holder.addChildAt(parsed->create("cut"), 0).scaleX = 2;
  EXPECT_EQ(holder.width(), 60);
}

TEST(ClipLibrary, RefusesWhatIsDamagedAndKnowsItsSymbols) {
  const std::string whole = library();
  EXPECT_FALSE(ClipLibrary::parse(whole)->create("nothing"));
  for (const std::string& text :
       {std::string(), std::string("clips 2"), std::string("clips 1 frame 1 -"),
        std::string("clips 1 symbol a 1 frame 7 -"), whole.substr(0, whole.size() - 8),
        std::string("clips 1 symbol a 1 frame 1 - clip b a - 1 0 0 1 0 0")})
    EXPECT_FALSE(ClipLibrary::parse(text)) << text;
}

}  // namespace
}  // namespace quorbel
