#pragma once

#include <cstdint>
#include <string>

#include "device/Value.h"

namespace quorbel {

// What a player has reached, counted from the server's record of a user. Whatever is missing or malformed in
// it counts nothing.
struct ProgressSummary {
  int superChampions = 0, champions = 0, tokens = 0;
  std::int64_t credits = 0;
  bool hasPaid = false;

  static ProgressSummary of(const Value& userInfo);
  bool isEmpty() const;                               // nothing was won or bought that the player would miss
  std::string inWords() const;                        // the best results, as the popups write them
  bool isBehind(const ProgressSummary& other) const;  // has reached less on the map
};

}  // namespace quorbel
