#pragma once

#include "core/Jeton.h"
#include "duels/missions/BaseMission.h"

namespace quorbel {

// So many points, however they are won.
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
