#pragma once

namespace quorbel {

// The names of screens that lower folders show or know: those that every way leads back to, and the one that
// announces a game.
struct MainScreens {
  static constexpr const char *TITLE = "StartScreen", *MAP = "MapScreen", *SPLASH = "SplashScreen";
};

}  // namespace quorbel
