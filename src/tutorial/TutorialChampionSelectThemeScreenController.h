#pragma once

#include "tutorial/BaseTutorialViewController.h"

namespace quorbel {

// The tutorial on the choice of themes: what a duel is about, and later one lesson for each duel bonus, with
// some of them as a gift. Before every duel, also after the tutorial, the guide says who plays on which
// theme. Hooks: setupBonusBarHandler, addedToStageHandler, selectPlayer ({"theme"}), selectChampion ({"name",
// "theme"}) and selectionThemeCompleteHandler.
class TutorialChampionSelectThemeScreenController : public BaseTutorialViewController {
 public:
  static constexpr const char* REP_KEY = "ShownMessagesTCSTSC";
  TutorialChampionSelectThemeScreenController() : BaseTutorialViewController(LessonPlace::THEMES, REP_KEY) {}

  // Of the screen's bonuses, each named by its kind
  std::function<void(int type)> bringBonus;  // it comes in and can't be used yet
  std::function<void(int type, bool usable)> enableBonus;
  std::function<std::optional<Rectangle>(int type)> bonusPlace = [](int) { return std::nullopt; };
  double themesTop = 0;  // on the stage: the guide stands behind them

  bool canAppearBonusBar() const;
  std::optional<std::vector<int>> getBonusTypeList() const;  // none: all
  bool waitsForBonus() const;  // the choice goes on when the player has used what he was taught
  // Says who got which theme; false when nothing is said. The duel waits until the guide has gone.
  bool canShowNPCPopup(const std::string& opponent, const std::string& opponentTheme,
                       const std::string& playerTheme, bool manual, int gameType);

 protected:
  using BaseTutorialViewController::act;
  void act(LessonAct what) override;
  std::optional<Rectangle> placeOf(LessonTarget target) const override;
  std::optional<double> edge() const override { return themesTop; }
};

}  // namespace quorbel
