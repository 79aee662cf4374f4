#pragma once

namespace quorbel {

// What the first-run tutorial allows at the moment.
class TutorialConditions {
 public:
  bool forceSyncProgress() const { return false; }
  bool needDisposeLogoTexture() const { return true; }
  bool canActivateLogoEasterEgg() const { return true; }
  bool canAchievementCountingAndCheck() const { return true; }
  bool canUseMainDailyRewardsList() const { return true; }
  bool canSpendCredits() const { return true; }
  bool usingTokensTypeForChooseAnswer() const { return true; }
  bool questionTimerIsActive() const { return true; }
  bool energyPanelVisible() const { return true; }
  bool canCheckAdditionalPopups() const { return true; }
  bool backButtonVisibleOnChampionMap() const { return true; }
  bool backButtonVisibleOnSChampionMap() const { return true; }
  bool useLoseQuestionScreenCustomFTUE() const { return false; }
  bool canShowShopPopupForOpenNextLevel() const { return true; }
  bool canShowBottomChampionPopup() const { return true; }
  bool canShowBottomSuperChampionPopup() const { return true; }
  bool settingsNewsButtonEnabled() const { return true; }
  bool settingsBadgeButtonEnabled() const { return true; }
  bool canShowNPCPopup() const { return true; }
};

}  // namespace quorbel
