#pragma once

#include "core/Jeton.h"
#include "duels/missions/BaseMission.h"

namespace quorbel {

// A mission to win a number of points. How the questions are answered doesn't matter.
class GainPointsMission : public BaseMission {
 public:
  static constexpr int TASK = 0;

  void updateQuestionStats(int /*questionIndex*/, int answerResult) override {
    progress()->points += Jeton::getPoints(answerResult);
    progress()->numQuestions++;
  }

 protected:
  int gained() const override { return progress()->points; }
  int target() const override { return mission()->amount_points; }
  int possible() const override { return remaining() * Jeton::TRICOLOR_POINTS; }
};

}  // namespace quorbel
