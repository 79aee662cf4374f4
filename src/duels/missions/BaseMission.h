#pragma once

#include <memory>

#include "duels/missions/MissionProgressVO.h"
#include "server/content/MissionVO.h"

namespace quorbel {

// An objective: counts the answers of a mission towards it. The counters stand in the mission's progress. One
// object serves every mission with the same kind of objective, one after the other.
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
  // The mode of a right answer (1 DUO, 2 CARRE, 3 CASH), 0 for any other.
  virtual void updateQuestionStats(int questionIndex, int answerResult) = 0;

  bool check() const { return gained() >= target(); }  // it is accomplished
  int status() const;                                  // a MissionResult
  virtual int target() const = 0;
  double getPecent() const { return target() > 0 ? double(gained()) / target() : 1; }
  double percentAfter(int answerResult);  // the same, once that answer will have been counted

 protected:
  virtual int gained() const = 0;
  virtual int possible() const { return remaining(); }  // what the questions to come can still bring
  int remaining() const { return mission_->amount_questions - progress_->numQuestions; }

 private:
  MissionPtr mission_;
  MissionProgressPtr progress_;
  bool inProgress_ = false;
};

}  // namespace quorbel
