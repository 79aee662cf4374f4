#pragma once

#include <cstdint>
#include <string>

#include "device/Value.h"

namespace quorbel {

// What a player has reached, counted from the server's record of an account. Whatever is missing or malformed
// in there counts nothing.
struct ProgressSummary {
  int superChampions = 0, champions = 0, tokens = 0;
  std::int64_t credits = 0;
  bool hasPaid = false;

  static ProgressSummary of(const Value& userInfo);
  bool isEmpty() const;                               // nothing was won that a player would miss
  std::string inWords() const;                        // the best of it
  bool isBehind(const ProgressSummary& other) const;  // on the map
};

}  // namespace quorbel
