#pragma once

#include "tutorial/BaseTutorialViewController.h"

namespace quorbel {

// The tutorial on the screen where the themes of a duel are chosen. It explains what a duel is about and,
// later, both duel bonuses, of which it gives the player some. Before every duel, also after the tutorial,
// the guide says who plays which theme. Hooks: setupBonusBarHandler, addedToStageHandler, selectPlayer
// ({"theme"}), selectChampion ({"name", "theme"}) and selectionThemeCompleteHandler.
class TutorialChampionSelectThemeScreenController : public BaseTutorialViewController {
 public:
  static constexpr const char* REP_KEY = "ShownMessagesTCSTSC";
  TutorialChampionSelectThemeScreenController() : BaseTutorialViewController(LessonPlace::THEMES, REP_KEY) {}

  // The screen sets these for its bonuses.
  std::function<void(int type)> bringBonus;  // shows a bonus that can't be used yet
  std::function<void(int type, bool usable)> enableBonus;
  std::function<std::optional<Rectangle>(int type)> bonusPlace = [](int) { return std::nullopt; };
  double themesTop = 0;  // where the themes begin on the stage: the guide stands behind them

  bool canAppearBonusBar() const;
  std::optional<std::vector<int>> getBonusTypeList() const;  // std::nullopt: all types
  bool waitsForBonus() const;  // whether the screen must wait until the player has used the bonus just taught
  // Has the guide say who plays which theme. Returns false if she says nothing; otherwise the duel has to
  // wait until she has gone.
  bool canShowNPCPopup(const std::string& opponent, const std::string& opponentTheme,
                       const std::string& playerTheme, bool manual, int gameType);

 protected:
  using BaseTutorialViewController::act;
  void act(LessonAct what) override;
  std::optional<Rectangle> placeOf(LessonTarget target) const override;
  std::optional<double> edge() const override { return themesTop; }
};

}  // namespace quorbel
