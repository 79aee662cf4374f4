#pragma once

#include <cstdint>

#include "device/Value.h"

namespace quorbel {

// What a player has reached, counted from the server's record of an account. Whatever is missing or malformed
// in there counts nothing.
struct ProgressSummary {
  int superChampions = 0, champions = 0;
  std::int64_t credits = 0;

  static ProgressSummary of(const Value& userInfo);
};

}  // namespace quorbel
