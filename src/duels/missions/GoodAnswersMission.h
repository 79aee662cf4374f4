#pragma once

#include "duels/missions/BaseMission.h"

namespace quorbel {

// A mission to give a number of right answers.
class GoodAnswersMission : public BaseMission {
 public:
  static constexpr int TASK = 2;

  void updateQuestionStats(int /*questionIndex*/, int answerResult) override {
    if (answerResult > 0) progress()->goodAnswers++;
    progress()->numQuestions++;
  }

 protected:
  int gained() const override { return progress()->goodAnswers; }
  int target() const override { return mission()->amount_good_answers; }
};

}  // namespace quorbel
