/*
 * Checks which outcome the screen after a won question picks from the tokens before and after it,
 * and whether the layout of each outcome fits the stage. The outcome is a plain table over
 * WinQuestionScreen::stateOf(). The layout checks share one routine that is run on three stage
 * sizes, and the last test looks at a token right after its points are set.
 */
#include "play/result/WinQuestionScreen.h"
#include "support/partIn.h"
#include "ui/Studio.h"
#include "ui/UiTest.h"

using namespace quorbel;

namespace {

using L = WinQuestionLayout;

TEST(WinQuestionTest, TheChampionsTokensDecideWhatComesNext) {
  const struct {
    std::vector<int> before, after;
    int slot, champion, state;
  } cases[] = {
      {{}, {3}, 0, 0, L::BRAVO_NEW_JETON},
      {{0}, {5}, 0, 0, L::BRAVO_NEW_JETON},  // full at once
      {{1}, {4}, 0, 0, L::BRAVO_IMPROVING},
      {{1, 1, 1, 1, 1}, {1, 1, 1, 1, 1, 5}, 5, 1, L::BRAVO_FULL},
      {{5, 5, 5, 5, 5}, {5, 5, 5, 5, 5, 5}, 5, 1, L::BRAVO_FULL_WITH_ALL_MAX},
      {{4, 5, 5, 5, 5, 5}, {5, 5, 5, 5, 5, 5}, 0, 1, L::BRAVO_ALL_MAXIMUM},
      {{4, 1, 1, 1, 1, 1}, {5, 1, 1, 1, 1, 1}, 0, 1, L::BRAVO_GOT_MAXIMUM_HAS_ALL},
      {{4, 1}, {5, 1}, 0, 0, L::BRAVO_GOT_MAXIMUM_WITHOUT_ALL},
      {{4, 5, 5, 5, 5, 5}, {5, 5, 5, 5, 5, 5}, 0, -1, L::BRAVO_CHAMPION_WAS_BEATEN},
  };
  // The two rows that go from one 4 to all 5 differ only in champion: 1 gives BRAVO_ALL_MAXIMUM,
  // -1 gives BRAVO_CHAMPION_WAS_BEATEN.
  for (const auto& c : cases) {
    const TokenResult result{c.before, c.after, c.slot, 5, c.champion};
    EXPECT_EQ(WinQuestionScreen::stateOf(result), c.state) << "state " << c.state;
  }
}

// On every stage, whatever arrangement came before, what is shown stands in one column without touching.
template <int Width, int Height>
struct ResultsOn : UiTest {
  ResultsOn() : UiTest(Width, Height, {"labels_results"}) {}
  void check() {
    const auto layout = make<L>();
    const ImagePtr& lowest = layout->steps->visible() ? layout->steps : layout->podium;
    EXPECT_GT(lowest->y() + lowest->height(), Studio::floorEdge()) << "the podium floats before the stairs";
    for (int state = 0; state < 8; ++state) {
      // This other arrangement goes before each state, so arrange() has to set every checked
      // position and visibility itself.
      layout->customFTUELayoutIII(10);
      layout->arrange(state);
      // Walks down the column: it starts at the token's y and then takes the lower edge of each
      // visible part, so the list must name the parts from top to bottom.
      double bottom = layout->token->y();
      for (const DisplayPtr& part :
           std::initializer_list<DisplayPtr>{layout->mcLabel, layout->descTF, layout->descTFforBold,
                                             layout->nextQuestionBtn, layout->returnBtn}) {
        if (!part->visible()) continue;
        const Rectangle box = part->bounds(part->parent());
        // One unit of overlap is allowed: after a bottom of 300 a box may start at 299, but not at
        // 298.
        EXPECT_GE(box.y, bottom - 1) << state;
        EXPECT_NEAR(box.centre().x, Dimension::stageWidth() / 2.0, 1) << state;
        bottom = box.bottom();
      }
      EXPECT_LE(bottom, Dimension::stageHeight()) << state;
    }
  }
};
using PhoneTest = ResultsOn<640, 1136>;
using SmallPhoneTest = ResultsOn<480, 800>;
using TabletTest = ResultsOn<768, 1024>;
TEST_F(PhoneTest, EveryResultFits) { check(); }
TEST_F(SmallPhoneTest, EveryResultFits) { check(); }
TEST_F(TabletTest, EveryResultFits) { check(); }

// The screen slides in as one picture: a token that turned over meanwhile would stay edge-on.
TEST_F(PhoneTest, ANewTokenShowsItsFaceAtOnce) {
  const auto layout = make<L>();
  stage_->addChild(layout->token);
  layout->token->setPoints(1, 0.9);
  // A single frame passes, so a turn spread over several frames would still leave scaleX away from
  // 1.
  frame();
  const auto token = partIn<Token>(*layout->token);
  EXPECT_TRUE(token->visible());
  EXPECT_EQ(token->scaleX(), 1);
}

}  // namespace
