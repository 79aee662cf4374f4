#include "achievements/AchievementController.h"

#include "achievements/AchEnum.h"
#include "achievements/kinds/SpecificChampion.h"
#include "core/AnswerTypeEnum.h"
#include "core/DateUtils.h"
#include "core/GameTypeEnum.h"
#include "core/Jeton.h"

namespace quorbel {

namespace {

using Badge = AchEnum;
using Op = AchOperation;

constexpr int LEVEL_KEY = 10000;  // tells champions of the same place on two levels apart

}  // namespace

AchievementController::Outcome AchievementController::counting(const BadgeEvent& event) {
  if (event.type == AchOppEnum::CM_QUESTION_COMPLETE) return {onQuestionComplete(event)};
  if (event.type == AchOppEnum::CM_COUNTING_RESULT) return {onResult(event)};
  const struct {
    const char* type;
    Row row;
    bool isCheckedAtOnce = false;
  } OTHERS[] = {
      {AchOppEnum::CM_SET_PLAYER_INFO,
       {DateUtils::isBirthday(event.birthdate), Badge::grandday, Op::SET_VALUE, 1}},
      {AchOppEnum::CM_ON_LOGIN_COMPLETE, {true, Badge::ultraconnect, Op::SET_VALUE, 1}},
      {AchOppEnum::CM_DEACTIVATE_APP,
       {event.gameType == GameTypeEnum::SUPER_CHAMPION, Badge::directkill, Op::DEACTIVATE, event.level}},
      {AchOppEnum::CM_TUTORIAL_COMPLETE, {true, Badge::newbie, Op::SET_VALUE, 1}},
      {AchOppEnum::CM_REINT_APP, {true, Badge::directkill, Op::REINITAPP, {}}},
      {AchOppEnum::CM_BONUS_APPLIED, {true, Badge::boost, Op::INC, 1}, true},
      {AchOppEnum::CM_SEND_ENERGY, {true, Badge::prodigal, Op::INC, event.count}, true}};
  for (const auto& other : OTHERS) {
    if (event.type != other.type) continue;
    Outcome outcome{run({other.row})};
    if (other.isCheckedAtOnce) outcome.check = {other.row.badge};
    return outcome;
  }
  return {};
}

bool AchievementController::run(const std::vector<Row>& rows) {
  bool applied = false;
  for (const auto& row : rows) {
    if (!row.applies) continue;
    badges_.executeOperation(row.badge, row.operation, row.argument);
    applied = true;
  }
  return applied;
}

bool AchievementController::onQuestionComplete(const BadgeEvent& event) {
  const bool duel = event.gameType == GameTypeEnum::CHAMPION,
             superDuel = event.gameType == GameTypeEnum::SUPER_CHAMPION;
  const bool right = event.isRight;
  const int mode = event.questionType, points = right ? Jeton::getPoints(mode) : 0;
  return run({
      {true, Badge::tough, Op::INC, 1},
      {duel, Badge::leastone, Op::SET_VALUE, points},
      {duel, Badge::meticulous, Op::INC, mode},
      {duel || superDuel, Badge::bursar, Op::INC, mode},
      {right, Badge::perfecto, Op::INC, 1},
      {right, Badge::answertoeverything, Op::INC, 1},
      {right, Badge::sprinter, Op::INC, 1},
      {right && mode == AnswerTypeEnum::DUO, Badge::tandem, Op::INC, 1},
      {right && mode == AnswerTypeEnum::CARRE, Badge::fouraces2, Op::INC, 1},
      {right && mode == AnswerTypeEnum::CASH, Badge::cashmachine, Op::INC, 1},
      {!right, Badge::perfecto, Op::RESET, {}},
  });
}

bool AchievementController::onResult(const BadgeEvent& event) {
  const bool won = event.answerResult;
  const bool token = event.gameType == GameTypeEnum::QUESTION && event.points > 0;
  const int value = event.jetonStatus;
  const auto& champion = event.championInfo;
  const int level = champion.levelID, key = level * LEVEL_KEY + champion.championID;
  const bool duel = event.gameType == GameTypeEnum::CHAMPION,
             superDuel = event.gameType == GameTypeEnum::SUPER_CHAMPION;
  const int gap = event.playerScore - champion.score;
  run({
      {token && value == 1, Badge::monochrome, Op::INC, 1},
      {token && (value == 3 || value == 4), Badge::fouraces, Op::INC, 1},
      {token && value == 5, Badge::perfectionist, Op::INC, 1},
      {won && duel, Badge::exterminatorchampion, Op::INC, key},
      {won && duel, Badge::meticulous, Op::SET_VALUE, true},
      {won && duel, Badge::leastone, Op::SET_RESULT, true},
      {won && duel, Badge::peculiar2, Op::SET_VALUE, SpecificChampion::record(champion)},
      {won && (duel || superDuel), Badge::bursar, Op::SET_VALUE, true},
      {won && superDuel, Badge::headhunter, Op::INC, level},
      {won && superDuel, Badge::directkill, Op::INC, level},
      {won && superDuel, Badge::peculiar3, Op::SET_VALUE, SpecificChampion::record(champion)},
      {won && superDuel && gap > 0, Badge::peculiar, Op::SET_VALUE, gap},
      {!won && superDuel, Badge::directkill, Op::RESET, level},
      {DateUtils::isBirthday(event.birthdate), Badge::grandday, Op::SET_VALUE, 1},
  });
  return true;
}

}  // namespace quorbel
