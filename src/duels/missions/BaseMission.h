#pragma once

#include <memory>

#include "duels/missions/MissionProgressVO.h"
#include "server/content/MissionVO.h"

namespace quorbel {

// The objective of a mission: counts the player's answers towards it. The counters are in the mission's
// progress. One object serves all missions with the same kind of objective, one after the other.
class BaseMission {
 public:
  using MissionPtr = std::shared_ptr<MissionVO>;
  virtual ~BaseMission() = default;

  const MissionPtr& mission() const { return mission_; }
  const MissionProgressPtr& progress() const { return progress_; }
  void bind(MissionPtr mission, MissionProgressPtr progress);

  bool inProgress() const { return inProgress_; }
  virtual void start();
  void endMission();
  // Counts an answer. `answerResult`: 0 for a wrong one, or the mode of a right one (1 DUO, 2 CARRE, 3 CASH).
  virtual void updateQuestionStats(int questionIndex, int answerResult) = 0;

  bool check() const { return gained() >= target(); }  // whether the mission is accomplished
  int status() const;                                  // a MissionResult
  virtual int target() const = 0;
  double getPecent() const { return target() > 0 ? double(gained()) / target() : 1; }
  double percentAfter(int answerResult);  // what getPecent() will be when this answer is counted

 protected:
  virtual int gained() const = 0;
  virtual int possible() const { return remaining(); }  // how much the remaining questions can still bring
  int remaining() const { return mission_->amount_questions - progress_->numQuestions; }

 private:
  MissionPtr mission_;
  MissionProgressPtr progress_;
  bool inProgress_ = false;
};

}  // namespace quorbel
