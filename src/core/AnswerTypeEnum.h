#pragma once

namespace quorbel {

// How the player chose to answer: one of two proposals, one of four, or typed.
struct AnswerTypeEnum {
  static constexpr int NONE = 0, DUO = 1, CARRE = 2, CASH = 3;
};

}  // namespace quorbel
