#include "duels/RejoicingFigure.h"

#include "core/Constants.h"
#include "player/PlayerInfo.h"
#include "player/avatar/AvatarCreator.h"
#include "ui/UiTest.h"

namespace quorbel {
namespace {

struct RejoicingFigureTest : UiTest {
  RejoicingFigureTest() : UiTest(640, 1136, {"labels_results"}) {}
};

TEST_F(RejoicingFigureTest, TakesTheQuietPicturesPlaceAndGoesOnWhenTheSameVictoryIsShownAgain) {
  while (!AvatarCreator::instance().complete()) frame();
  const auto quiet = make<Image>();
  const auto figure = make<RejoicingFigure>(quiet);
  figure->dress(Constants::AVATARS[1]);
  figure->rejoice();
  EXPECT_TRUE(quiet->visible()) << "nobody sits there while he is drawn";
  for (int i = 0; i < 500 && !figure->visible(); ++i) frame();
  EXPECT_TRUE(figure->visible());
  EXPECT_FALSE(quiet->visible()) << "he has four arms";
  figure->dress(Constants::AVATARS[1]);
  EXPECT_TRUE(figure->visible());
  figure->dress(Constants::AVATARS[2]);
  EXPECT_FALSE(figure->visible()) << "another one's arms";
}

TEST_F(RejoicingFigureTest, WhoHasNoAvatarYetRejoicesToo) {
  const auto quiet = make<Image>();
  const auto figure = make<RejoicingFigure>(quiet);
  figure->dress(BasePlayerInfo::EMPTY);
  EXPECT_FALSE(figure->visible()) << "before he has won";
  figure->rejoice();
  EXPECT_TRUE(figure->visible());
  EXPECT_FALSE(quiet->visible());
}

}  // namespace
}  // namespace quorbel
