#include <set>

#include "app/AppTest.h"
#include "core/MapParams.h"

using namespace quorbel;

namespace {

class RestTest : public AppTest {
 protected:
  // A clock with seconds may tick once.
  void expectStill(const std::string& name) {
    stage_->thrifty(true);
    stage_->draw();
    int drawn = 0;
    for (int i = 0; i < 60; ++i) frames(1 / 60.0), drawn += stage_->draw();
    stage_->thrifty(false);
    EXPECT_LE(drawn, 1) << name;
  }
};

// Whoever wants to move for ever stands here, and has a reason that the player sees.
TEST_F(RestTest, BehindFormsAndPopupsNothingMovesForEver) {
  const std::set<std::string> alive{
      // The audience comforts the player for as long as he stays.
      "loseChampionScreen", "LoseChampionScreenCustomFTUE", "LoseMissionScreen", "LoseScreen",
      "LoseQuestionScreenCustomFTUE", "defiAttackLoseScreen", "defiDefenseLoseScreen",
      "FTUEPopup",                        // somebody speaks
      "FastLoadingPopup", "SpeechPopup",  // they wait for something
      // They leave by themselves.
      "ActivatePopup", "BonusActivatePopup", "BottomPopup", "FastFailPopup", "FastPopup",
      "FastPurchaseFailPopup", "FastSuccessPopup", "GameSearchPopup", "MissionFirstTimePopup"};
  launch();
  for (const auto& name : ViewRegistry::screens()) {
    if (ViewRegistry::entry(name).backdrop.onAir || alive.count(name)) continue;
    send(ShowScreenNote(name, ViewRegistry::sample(name)));
    frames(5);
    expectStill(name);
  }
  send(ShowScreenNote("StartScreen"));
  frames(1);
  for (const auto& name : ViewRegistry::popups()) {
    if (alive.count(name)) continue;
    send(ShowPopupNote(name, ViewRegistry::sample(name)));
    frames(3);
    expectStill(name);
    send(HidePopupNote(HidePopupNote::ALL));
    frames(1);
  }
}

// An empty slot shines now and then, until nobody can have missed it.
TEST_F(RestTest, AMapThatIsLeftAloneComesToRest) {
  launch();
  send(ShowScreenNote("MapScreen", {MapParams::OPEN_ACTUAL_SCREEN(true)}));
  frames(4);
  stage_->thrifty(true);
  const auto drawn = [this] {
    int drawn = 0;
    for (int i = 0; i < 100; ++i) frames(0.1), drawn += stage_->draw();
    return drawn;
  };
  EXPECT_GT(drawn(), 1);
  frames(5);
  EXPECT_LE(drawn(), 1);
  stage_->handle({WindowEvent::Kind::TouchBegan});
  EXPECT_GT(drawn(), 1);
}

}  // namespace
