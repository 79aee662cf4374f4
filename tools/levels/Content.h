#pragma once

#include <chrono>
#include <string>
#include <thread>

#include "device/EventLoop.h"

namespace quorbel {

// Lets files and servers answer until something is true, at most ten seconds.
template <class Condition>
bool waitFor(Condition&& reached) {
  for (int turns = 0; turns < 10000 && !reached(); ++turns) {
    EventLoop::turn();
    std::this_thread::sleep_for(std::chrono::milliseconds(1));
  }
  return reached();
}

// The game without a display: its content, its levels, and the player whose data lie in the folder.
bool openGame(const std::string& data, const std::string& server = "");

}  // namespace quorbel
