#include "achievements/screen/AchievementsScreen2.h"
#include "app/AppTest.h"
#include "app/script/StageSearch.h"
#include "core/GameTypeEnum.h"
#include "core/SOEnum.h"
#include "play/Model.h"

namespace quorbel {

class BadgesInAppTest : public AppTest {};

// After a game the model still describes it.
TEST_F(BadgesInAppTest, OnlyASuperDuelInPlayIsLeftWithTheApp) {
  launch();
  Model::instance().gameType(GameTypeEnum::SUPER_CHAMPION);
  AppLife::inst().dispatchEvent(AppLife::DEACTIVATE);
  for (const auto& badge : Store::open(SOEnum::ACHIEVEMENT_SO_NAME)->get("achievements").list())
    EXPECT_FALSE(badge["id"].text().ends_with(".directkill") && badge["ids"].size() > 0);
}

TEST_F(BadgesInAppTest, TheListIsThereOnceThoughItsScreenIsCalledBack) {
  launch();
  send(ShowScreenNote(AchievementsScreen2::NAME));
  frames(3);
  send(ShowScreenNote("Profile"));
  frames(0.2);
  send(ShowScreenNote(AchievementsScreen2::NAME));
  frames(3);
  EXPECT_EQ(std::ranges::count(visibleTexts(*stage_), "Prodigue"), 1);
}

}  // namespace quorbel
