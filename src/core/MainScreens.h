#pragma once

namespace quorbel {

// Names of screens that folders below their own show or know, too.
struct MainScreens {
  // The title and the map, to which every way leads back, and the screen that announces a game.
  static constexpr const char *TITLE = "StartScreen", *MAP = "MapScreen", *SPLASH = "SplashScreen";
  static constexpr const char* BADGES = "AchievementSceen2";
  // How a question or a duel against a champion has ended. TOLD_ marks the screens that are shown during the
  // tutorial instead, with the guide's words.
  static constexpr const char *QUESTION_WON = "WinQuestionScreen", *QUESTION_LOST = "LoseScreen",
                              *DUEL_WON = "winChampionScreen", *DUEL_LOST = "loseChampionScreen",
                              *TOLD_QUESTION_WON = "WinQuestionScreenCustomFTUE",
                              *TOLD_QUESTION_LOST = "LoseQuestionScreenCustomFTUE",
                              *TOLD_DUEL_WON = "WinChampionScreenCustomFTUE",
                              *TOLD_DUEL_LOST = "LoseChampionScreenCustomFTUE";
};

}  // namespace quorbel
