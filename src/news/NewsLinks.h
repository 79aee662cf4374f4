#pragma once

#include <functional>

#include "device/Value.h"

namespace quorbel {

// What the news needs from parts of the game that this folder may not include. Set at start-up.
struct NewsLinks {
  std::function<bool()> areShown = [] { return false; };  // whether the player looks at the news now
  std::function<void(const Value& request)> openScreen = [](const Value&) {};

  static NewsLinks& inst() {
    static NewsLinks links;
    return links;
  }
};

}  // namespace quorbel
