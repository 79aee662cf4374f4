/*
 * Counts answers in a shared progress record and compares them with the mission's goal: a streak,
 * a number of right answers, or points. updateQuestionStats() takes in an answer, and status()
 * weighs what is still lacking against what the remaining questions can bring. start() clears the
 * counters, so it has to come before the first answer.
 */
#include "duels/BaseMission.h"

#include "core/Constants.h"

namespace quorbel {

namespace {

// Mode 1 is a duo, 2 a carré and 3 a cash answer; other numbers bring 0.
int pointsOf(int mode) {
  constexpr int POINTS[] = {0, Constants::POINTS_FOR_DUO, Constants::POINTS_FOR_CARRE,
                            Constants::POINTS_FOR_CASH};
  return mode >= 0 && mode <= 3 ? POINTS[mode] : 0;
}

}  // namespace

void BaseMission::start() {
  progress->points = progress->goodAnswers = progress->goodAnswersInRow = 0;
  progress->globalTimer = progress->numQuestions = 0;
  inProgress_ = true;
}

void BaseMission::endMission() {
  mission->themeID = -1;
  inProgress_ = false;
}

void BaseMission::updateQuestionStats(int /*questionIndex*/, int answerResult) {
  progress->numQuestions++;
  progress->points += pointsOf(answerResult);
  // check() still sees the streak as it was before this answer.
  if (answerResult > 0) progress->goodAnswers++;
  // A streak that has reached its goal is never lost again.
  if (mission->goal == IN_A_ROW && check()) return;
  progress->goodAnswersInRow = answerResult > 0 ? progress->goodAnswersInRow + 1 : 0;
}

int BaseMission::status() const {
  if (check()) return 1;
  // With 5 right answers wanted, 3 gained and 2 questions left, 2 >= 5 - 3 holds and the result is
  // -1; with 1 question left it is 0.
  return possible() >= target() - gained() ? -1 : 0;
}

int BaseMission::gained() const {
  if (mission->goal == IN_A_ROW) return progress->goodAnswersInRow;
  return mission->goal == RIGHT_ANSWERS ? progress->goodAnswers : progress->points;
}

int BaseMission::target() const {
  const bool countsAnswers = mission->goal == IN_A_ROW || mission->goal == RIGHT_ANSWERS;
  return countsAnswers ? mission->amount_good_answers : mission->amount_points;
}

int BaseMission::possible() const {
  const int remaining = mission->amount_questions - progress->numQuestions;
  if (mission->goal == IN_A_ROW || mission->goal == RIGHT_ANSWERS) return remaining;
  if (mission->goal == POINTS || mission->answer_modes.empty()) return remaining * Constants::POINTS_FOR_CASH;
  int points = 0;
  for (std::size_t i = std::size_t(progress->numQuestions); i < mission->answer_modes.size(); ++i) {
    const int mode = pointsOf(int(Value(mission->answer_modes[i]).integer()));
    points += mode > 0 ? mode : Constants::POINTS_FOR_CASH;
  }
  return points;
}

}  // namespace quorbel
