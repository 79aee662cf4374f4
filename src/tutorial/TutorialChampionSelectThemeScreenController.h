#pragma once

#include <optional>
#include <vector>

#include "tutorial/BaseTutorialViewController.h"

namespace quorbel {

// The tutorial on the choice of themes.
class TutorialChampionSelectThemeScreenController : public BaseTutorialViewController {
 public:
  static constexpr const char* REP_KEY = "ShownMessagesTCSTSC";
  TutorialChampionSelectThemeScreenController() : BaseTutorialViewController(LessonPlace::THEMES, REP_KEY) {}

  SpritePtr bonusBar;

  bool canAppearBonusBar() const { return true; }
  std::optional<std::vector<int>> getBonusTypeList() const { return std::nullopt; }  // none: all
  // Whether a message names both themes now; the duel waits until it has gone.
  bool canShowNPCPopup(const std::string& /*opponent*/, const std::string& /*opponentTheme*/,
                       const std::string& /*playerTheme*/, bool /*manual*/, int /*gameType*/) const {
    return false;
  }
};

}  // namespace quorbel
