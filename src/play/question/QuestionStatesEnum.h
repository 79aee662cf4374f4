#pragma once

namespace quorbel {

// What the player can answer with on the question screen. The numbers are those of AnswerTypeEnum.
struct QuestionStatesEnum {
  static constexpr int NONE = -1, CHOOSE_ANSWER_TYPE = 0, PLAY_DUO = 1, PLAY_CARRE = 2, PLAY_CASH = 3;
};

}  // namespace quorbel
