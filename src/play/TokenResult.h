#pragma once

#include <vector>

namespace quorbel {

// What a won question did to the champion's tokens: the parameter "tokenObj" of the win screen.
struct TokenResult {
  std::vector<int> tokensPrev, tokens;  // points of the slots before and after; slots never played may lack
  int index = 0;                        // the slot played
  int answerPoints = 0;                 // of the answer: a full token may have taken fewer
  int championStatus = 0;               // 1 the duel is open now, -1 the champion is beaten, 0 not yet
};

}  // namespace quorbel
