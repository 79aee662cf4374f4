#pragma once

namespace quorbel {

// Says what the tutorial allows in its present phase. One table has the rules. Once the tutorial is complete
// everything is allowed; before the phase is known, next to nothing.
class TutorialConditions {
 public:
  enum Flag {
    FORCE_SYNC_PROGRESS,
    NEED_DISPOSE_LOGO_TEXTURE,
    CAN_ACTIVATE_LOGO_EASTER_EGG,
    CAN_ACHIEVEMENT_COUNTING_AND_CHECK,
    CAN_USE_MAIN_DAILY_REWARDS_LIST,
    CAN_SPEND_CREDITS,
    USING_TOKENS_TYPE_FOR_CHOOSE_ANSWER,
    QUESTION_TIMER_IS_ACTIVE,
    ENERGY_PANEL_VISIBLE,
    CAN_CHECK_ADDITIONAL_POPUPS,
    BACK_BUTTON_VISIBLE_ON_CHAMPION_MAP,
    BACK_BUTTON_VISIBLE_ON_S_CHAMPION_MAP,
    USE_LOSE_QUESTION_SCREEN_CUSTOM_FTUE,
    CAN_SHOW_SHOP_POPUP_FOR_OPEN_NEXT_LEVEL,
    CAN_SHOW_BOTTOM_CHAMPION_POPUP,
    CAN_SHOW_BOTTOM_SUPER_CHAMPION_POPUP,
    SETTINGS_NEWS_BUTTON_ENABLED,
    SETTINGS_BADGE_BUTTON_ENABLED,
    CAN_SHOW_NPC_POPUP,
    COUNT_FLAGS
  };
  bool allows(Flag flag) const;

  bool forceSyncProgress() const { return allows(FORCE_SYNC_PROGRESS); }
  bool needDisposeLogoTexture() const { return allows(NEED_DISPOSE_LOGO_TEXTURE); }
  bool canActivateLogoEasterEgg() const { return allows(CAN_ACTIVATE_LOGO_EASTER_EGG); }
  bool canAchievementCountingAndCheck() const { return allows(CAN_ACHIEVEMENT_COUNTING_AND_CHECK); }
  bool canUseMainDailyRewardsList() const { return allows(CAN_USE_MAIN_DAILY_REWARDS_LIST); }
  bool canSpendCredits() const { return allows(CAN_SPEND_CREDITS); }
  bool usingTokensTypeForChooseAnswer() const { return allows(USING_TOKENS_TYPE_FOR_CHOOSE_ANSWER); }
  bool questionTimerIsActive() const { return allows(QUESTION_TIMER_IS_ACTIVE); }
  bool energyPanelVisible() const { return allows(ENERGY_PANEL_VISIBLE); }
  bool canCheckAdditionalPopups() const { return allows(CAN_CHECK_ADDITIONAL_POPUPS); }
  bool backButtonVisibleOnChampionMap() const { return allows(BACK_BUTTON_VISIBLE_ON_CHAMPION_MAP); }
  bool backButtonVisibleOnSChampionMap() const { return allows(BACK_BUTTON_VISIBLE_ON_S_CHAMPION_MAP); }
  bool useLoseQuestionScreenCustomFTUE() const { return allows(USE_LOSE_QUESTION_SCREEN_CUSTOM_FTUE); }
  bool canShowShopPopupForOpenNextLevel() const { return allows(CAN_SHOW_SHOP_POPUP_FOR_OPEN_NEXT_LEVEL); }
  bool canShowBottomChampionPopup() const { return allows(CAN_SHOW_BOTTOM_CHAMPION_POPUP); }
  bool canShowBottomSuperChampionPopup() const { return allows(CAN_SHOW_BOTTOM_SUPER_CHAMPION_POPUP); }
  bool settingsNewsButtonEnabled() const { return allows(SETTINGS_NEWS_BUTTON_ENABLED); }
  bool settingsBadgeButtonEnabled() const { return allows(SETTINGS_BADGE_BUTTON_ENABLED); }
  bool canShowNPCPopup() const { return allows(CAN_SHOW_NPC_POPUP); }

  // These fields aren't saved. All but the first say what the present phase has allowed already, though the
  // table allows it only from a later phase on.
  bool inProgress = true;
  bool timerIsActive = false;  // the question's countdown
  bool isEnergyPanelVisible = false, isSettingsNewButtonEnable = false, isSettingsBadgeButtonEnable = false,
       additionalPopups = false;
  bool hasUserData() const { return hasUserData_; }  // the player has a profile or is logged in
  void hasUserData(bool v);

  void updateConditions();  // sets the panel and buttons above by the new phase, after a jump to it

 private:
  bool hasUserData_ = false;
};

}  // namespace quorbel
