#pragma once

namespace quorbel {

// The names of the screens that every way leads back to, for folders that stand below them.
struct MainScreens {
  static constexpr const char *TITLE = "StartScreen", *MAP = "MapScreen";
};

}  // namespace quorbel
