#pragma once

#include <functional>

#include "device/Value.h"

namespace quorbel {

// What the news ask of the rest of the game, which stands beside them. Set at start-up.
struct NewsLinks {
  using OfDuel = std::function<void(int id)>;

  std::function<bool()> areShown = [] { return false; };  // the player looks at them now
  std::function<void(const Value& request)> openScreen = [](const Value&) {};
  std::function<void()> creditReceived = [] {};  // from a friend
  OfDuel showResult = [](int) {};                // of an attack on the player's score
  OfDuel attack = [](int) {};                    // he accepts the challenge
  OfDuel resultSeen = [](int) {}, refuse = [](int) {};

  static NewsLinks& inst() {
    static NewsLinks links;
    return links;
  }
};

}  // namespace quorbel
