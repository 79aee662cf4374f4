#include "duels/missions/BaseMission.h"

#include "duels/missions/MissionResult.h"

namespace quorbel {

// Who left one mission half-way isn't playing the next one yet.
void BaseMission::bind(MissionPtr mission, MissionProgressPtr progress) {
  inProgress_ = inProgress_ && progress == progress_;
  mission_ = std::move(mission);
  progress_ = std::move(progress);
}

void BaseMission::start() {
  progress_->points = progress_->goodAnswers = progress_->goodAnswersInRow = 0;
  progress_->globalTimer = progress_->numQuestions = 0;
  inProgress_ = true;
}

void BaseMission::endMission() {
  mission_->themeID = -1;
  inProgress_ = false;
}

double BaseMission::percentAfter(int answerResult) {
  const MissionProgressVO now = *progress_;
  updateQuestionStats(now.numQuestions, answerResult);
  const double percent = getPecent();
  *progress_ = now;
  return percent;
}

int BaseMission::status() const {
  if (check()) return MissionResult::ACCOMPLISHED;
  return possible() >= target() - gained() ? MissionResult::OPEN : MissionResult::FAILED;
}

}  // namespace quorbel
