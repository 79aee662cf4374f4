#pragma once

#include <memory>

#include "duels/MissionProgressVO.h"
#include "server/content/MissionVO.h"

namespace quorbel {

// A mission being presented or played: counts the answers towards its goal.
class BaseMission {
 public:
  using MissionPtr = std::shared_ptr<MissionVO>;
  BaseMission(MissionPtr mission, MissionProgressPtr progress)
      : mission(std::move(mission)), progress(std::move(progress)) {}

  const MissionPtr mission;
  const MissionProgressPtr progress;

  bool inProgress() const { return inProgress_; }
  void start();
  void endMission();
  void updateQuestionStats(int questionIndex, int answerResult);  // the mode of a right answer, else 0
  int check() const { return gained() >= target() ? 1 : 0; }
  int status() const;  // 1 accomplished, -1 still possible, 0 out of reach
  double getPecent() const { return target() > 0 ? double(gained()) / target() : 1; }

 private:
  enum Goal { POINTS, IN_A_ROW, RIGHT_ANSWERS, POINTS_WITH_MODES };
  int gained() const;
  int target() const;
  int possible() const;  // what the questions to come can still bring

  bool inProgress_ = false;
};

}  // namespace quorbel
