#pragma once

#include <functional>

#include "device/Value.h"
#include "stage/Geometry.h"

namespace quorbel {

// What the tutorial needs from parts of the game that this folder may not include. Set at start-up.
struct TutorialLinks {
  std::function<Rectangle()> creditsPlace = [] { return Rectangle{}; };  // on the stage
  std::function<void(bool loggedIn)> checkLoginBadges = [](bool) {};
  std::function<void(bool ask, bool show)> checkGift = [](bool, bool) {};  // of the day
  std::function<void(const Value& levels)> resetProgress = [](const Value&) {};

  static TutorialLinks& inst() {
    static TutorialLinks links;
    return links;
  }
};

}  // namespace quorbel
