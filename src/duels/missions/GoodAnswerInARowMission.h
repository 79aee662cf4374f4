#pragma once

#include "duels/missions/BaseMission.h"

namespace quorbel {

// So many right answers one after the other. Once complete, the row can't be broken any more.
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
