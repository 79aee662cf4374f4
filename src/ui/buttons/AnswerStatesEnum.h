#pragma once

namespace quorbel {

// The colours of an answer: those of a proposal and of the input for a typed answer.
struct AnswerStatesEnum {
  static constexpr int NORMAL = 0;       // lilac
  static constexpr int TWO_PLAYERS = 1;  // blue: the normal colour in duels
  static constexpr int SELECTED = 2;     // orange: the player's answer
  static constexpr int RIGHT = 3;        // green
  static constexpr int WRONG = 4;        // red
  static constexpr int GREY = 5;
};

}  // namespace quorbel
