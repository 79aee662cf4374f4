#pragma once

#include <vector>

#include "server/PurchaseVO.h"

namespace quorbel {

// How far the player has come in the five days of gifts.
struct DailyRewardVO {
  static constexpr int SAME_DAY = 0, NEW_DAY = 1, RESET = 2;  // what the server says
  static constexpr int MAX_DAY = 5;

  int status = -1;                   // -1: the server hasn't answered
  int day = 0;                       // of the last gift; 0 before the first
  std::vector<PurchasePtr> rewards;  // of that day

  // Takes the server's answer. A new day brings the next gift; after the fifth, or after a missed day, the
  // gifts begin anew.
  void answered(int answer) {
    status = answer == RESET ? NEW_DAY : answer;
    if (answer == NEW_DAY) day = day >= 0 && day < MAX_DAY ? day + 1 : 1;
    if (answer == RESET) day = 1;
  }
};

using DailyRewardPtr = std::shared_ptr<DailyRewardVO>;

}  // namespace quorbel
