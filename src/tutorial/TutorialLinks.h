#pragma once

#include <functional>

#include "device/Value.h"
#include "stage/Geometry.h"

namespace quorbel {

// What the tutorial asks of the rest of the game, which stands beside it. Set at start-up.
struct TutorialLinks {
  std::function<void()> tellCompleted = [] {};                           // the social network
  std::function<int()> credits = [] { return 0; };                       // that the player holds
  std::function<void()> fillGauge = [] {};                               // with free credits
  std::function<Rectangle()> creditsPlace = [] { return Rectangle{}; };  // on the stage
  std::function<void(bool loggedIn)> checkLoginBadges = [](bool) {};
  std::function<bool()> isLoggedIn = [] { return false; };  // at the social network
  std::function<void(int bonusType, int count)> giveBonuses = [](int, int) {};
  std::function<void(bool ask, bool show)> checkGift = [](bool, bool) {};  // of the day

  std::function<void(const Value& levels)> resetProgress = [](const Value&) {};
  std::function<void()> logOut = [] {};  // of the social network

  static TutorialLinks& inst() {
    static TutorialLinks links;
    return links;
  }
};

}  // namespace quorbel
