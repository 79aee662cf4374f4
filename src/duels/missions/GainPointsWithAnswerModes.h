#pragma once

#include "device/Value.h"
#include "duels/missions/GainPointsMission.h"

namespace quorbel {

// So many points, each question in the mode that the mission names for it.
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
