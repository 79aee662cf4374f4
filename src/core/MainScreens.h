#pragma once

namespace quorbel {

// The names of screens that lower folders show or know.
struct MainScreens {
  // Every way leads back to the first two; the third announces a game.
  static constexpr const char *TITLE = "StartScreen", *MAP = "MapScreen", *SPLASH = "SplashScreen";
  static constexpr const char* BADGES = "AchievementSceen2";
  // How a question ended, or a duel against a champion; and the same where the tutorial speaks.
  static constexpr const char *QUESTION_WON = "WinQuestionScreen", *QUESTION_LOST = "LoseScreen",
                              *DUEL_WON = "winChampionScreen", *DUEL_LOST = "loseChampionScreen",
                              *TOLD_QUESTION_WON = "WinQuestionScreenCustomFTUE",
                              *TOLD_QUESTION_LOST = "LoseQuestionScreenCustomFTUE",
                              *TOLD_DUEL_WON = "WinChampionScreenCustomFTUE",
                              *TOLD_DUEL_LOST = "LoseChampionScreenCustomFTUE";
};

}  // namespace quorbel
