#pragma once

#include "core/Constants.h"
#include "duels/missions/BaseMission.h"

namespace quorbel {

// So many points, however they are won.
class GainPointsMission : public BaseMission {
 public:
  static constexpr int TASK = 0;

  void updateQuestionStats(int /*questionIndex*/, int answerResult) override {
    progress()->points += pointsOf(answerResult);
    progress()->numQuestions++;
  }

 protected:
  static int pointsOf(int mode) {
    constexpr int POINTS[] = {0, Constants::POINTS_FOR_DUO, Constants::POINTS_FOR_CARRE,
                              Constants::POINTS_FOR_CASH};
    return mode >= 0 && mode <= 3 ? POINTS[mode] : 0;
  }
  int gained() const override { return progress()->points; }
  int target() const override { return mission()->amount_points; }
  int possible() const override { return remaining() * Constants::POINTS_FOR_CASH; }
};

}  // namespace quorbel
