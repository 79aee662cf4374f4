#pragma once

#include "duels/missions/BaseMission.h"

namespace quorbel {

// A mission to give a number of right answers in a row. A wrong answer after that does no harm.
class GoodAnswerInARowMission : public BaseMission {
 public:
  static constexpr int TASK = 1;

  void updateQuestionStats(int /*questionIndex*/, int answerResult) override {
    if (!check()) progress()->goodAnswersInRow = answerResult > 0 ? progress()->goodAnswersInRow + 1 : 0;
    progress()->numQuestions++;
  }

 protected:
  int gained() const override { return progress()->goodAnswersInRow; }
  int target() const override { return mission()->amount_good_answers; }
};

}  // namespace quorbel
