#pragma once

#include <vector>

#include "levels/Playable.h"

namespace quorbel {

// What a won question did to the champion's tokens: the parameter "tokenObj" of the win screen.
struct TokenResult {
  std::vector<int> tokensPrev, tokens;  // points of the slots before and after; slots never played may lack
  int index = 0;                        // the slot played
  int answerPoints = 0;                 // of the answer: a full token may have taken fewer
  int championStatus = Playable::NOT_YET;  // the duel against him
};

}  // namespace quorbel
