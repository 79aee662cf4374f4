#pragma once

namespace quorbel {

// Which way to answer stands on the question screen; equals the AnswerTypeEnum of the answer.
struct QuestionStatesEnum {
  static constexpr int NONE = -1, CHOOSE_ANSWER_TYPE = 0, PLAY_DUO = 1, PLAY_CARRE = 2, PLAY_CASH = 3;
};

}  // namespace quorbel
