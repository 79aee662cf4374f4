#pragma once

#include <vector>

#include "levels/Playable.h"

namespace quorbel {

// What a right answer has changed in the champion's slots: the parameter "tokenObj" of WinQuestionScreen.
struct TokenResult {
  // The points of the slots before and after; slots never played may be missing at the end.
  std::vector<int> tokensPrev, tokens;
  int index = 0;         // the slot played
  int answerPoints = 0;  // what the answer was worth; a token that is nearly full takes fewer points
  int championStatus = Playable::NOT_YET;  // whether the duel against the champion can be played
};

}  // namespace quorbel
