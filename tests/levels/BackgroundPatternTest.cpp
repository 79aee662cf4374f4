#include "levels/background/BackgroundPattern.h"

#include "levels/background/PatternPool.h"
#include "ui/UiTest.h"

namespace quorbel {
namespace {

using Style = BackgroundPattern;

// However many motifs and palettes there are.
TEST(BackgroundPatternTest, LevelsLookDifferentUntilEachMotifWasSeenInEachPalette) {
  constexpr int ALL = Style::STYLES * Style::PALETTES;
  std::set<int> seen;
  for (int position = 1; position <= ALL; ++position) seen.insert(Style::ofPage(position).key());
  EXPECT_EQ(seen.size(), std::size_t(ALL));
  EXPECT_EQ(Style::ofPage(ALL + 1).key(), Style::ofPage(1).key());
  EXPECT_EQ(Style::ofPage(8).key(), Style(2, 2).key());
}

// One pixel of the motif and one of the ground for each motif.
TEST(BackgroundPatternTest, DrawsItsMotifs) {
  Dimension::init(640, 1136, 0);
  const struct {
    int style;
    int motifX, motifY, groundX, groundY;
  } cases[] = {{Style::LINES, 100, 2, 10, 2},
               {Style::CIRCLES, 320, 568, 320, 768},
               {Style::TRIANGLES, 29, 2, 90, 70},
               {Style::SQUARE, 15, 2, 90, 2},
               {Style::HORIZOTAL_LINES, 5, 60, 5, 20}};
  for (const auto& c : cases) {
    const Style pattern(c.style, 5);
    const Shape whole = pattern.draw({0, 0, 640, 1136});
    EXPECT_GT(whole.at(c.motifX, c.motifY), 80u) << c.style;
    EXPECT_EQ(whole.at(c.groundX, c.groundY), 0u) << c.style;
    // A window onto it shows the same pixels.
    const Shape part = pattern.draw({100, 200, 50, 50});
    EXPECT_EQ(part.at(3, 7), whole.at(103, 207)) << c.style;
  }
}

TEST(BackgroundPatternTest, ItsColoursDeepen) {
  const Style blue(0, 5);
  EXPECT_EQ(blue.colorsAt(0).ground, 0x7084CBu);
  EXPECT_EQ(blue.colorsAt(0.5).motif, 0x4D569Cu);
  EXPECT_EQ(blue.colorsAt(1).ground, 0x32439Du);
}

class PatternPoolTest : public UiTest {};

TEST_F(PatternPoolTest, HoldsOneFullScreenAndAFewSmallOnes) {
  auto& pool = PatternPool::inst();
  std::weak_ptr<const Texture> first = pool.big(Style(0, 1));
  EXPECT_EQ(pool.big(Style(0, 1)), first.lock());
  TexturePtr ready;
  pool.prepareBig(Style(1, 2), {listener_.get(), [&](const TexturePtr& texture) { ready = texture; }});
  EXPECT_TRUE(first.expired());
  for (int i = 0; i < 200 && !ready; ++i) frame();
  EXPECT_EQ(pool.big(Style(1, 2)), ready);

  first = pool.small(Style(0, 1));
  pool.prepareSmall(Style(1, 2));
  for (int position = 2; position < 12; ++position) EXPECT_TRUE(pool.small(Style(position - 1, position)));
  EXPECT_TRUE(first.expired());
  EXPECT_TRUE(pool.small(Style(0, 1)));
}

}  // namespace
}  // namespace quorbel
