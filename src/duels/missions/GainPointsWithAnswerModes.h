#pragma once

#include "device/Value.h"
#include "duels/missions/GainPointsMission.h"

namespace quorbel {

// A mission to win a number of points. It says in which mode each question has to be answered.
class GainPointsWithAnswerModes : public GainPointsMission {
 public:
  static constexpr int TASK = 3;

 protected:
  int possible() const override {
    const auto& modes = mission()->answer_modes;
    if (modes.empty()) return GainPointsMission::possible();
    int points = 0;
    for (auto i = std::size_t(progress()->numQuestions); i < modes.size(); ++i) {
      const int named = Jeton::getPoints(int(Value(modes[i]).integer()));
      points += named > 0 ? named : Jeton::TRICOLOR_POINTS;
    }
    return points;
  }
};

}  // namespace quorbel
