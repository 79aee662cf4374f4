#pragma once

#include <functional>

#include "device/Value.h"
#include "stage/Geometry.h"

namespace quorbel {

// Functions that the tutorial needs from folders that it may not include. They are set at start-up.
struct TutorialLinks {
  std::function<Rectangle()> creditsPlace = [] { return Rectangle{}; };  // on the stage
  std::function<void(bool loggedIn)> checkLoginBadges = [](bool) {};
  // Asks the server for the gift of the day, shows it, or both.
  std::function<void(bool ask, bool show)> checkGift = [](bool, bool) {};
  std::function<void(const Value& levels)> resetProgress = [](const Value&) {};

  static TutorialLinks& inst() {
    static TutorialLinks links;
    return links;
  }
};

}  // namespace quorbel
