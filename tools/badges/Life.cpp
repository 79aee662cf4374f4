#include "Life.h"

#include <algorithm>
#include <numeric>

#include "core/GameTypeEnum.h"
#include "device/Clock.h"
#include "device/contains.h"
#include "levels/LevelManager.h"

namespace quorbel {

namespace {

constexpr std::int64_t MIDNIGHT = 1767225600000, MINUTE = 60000, HOUR = 60 * MINUTE, DAY = 24 * HOUR;
constexpr double QUESTION = 24, SHOW = 40, BETWEEN = 12;  // seconds: one of a row, before and after a duel
constexpr double PLAYS = 0.75, TWICE = 0.35;              // part of the days, and of those
constexpr double USES_BONUS = 0.1, IMPROVES = 0.6;        // before a duel

bool chance(double part) { return Random::real() < part; }
double between(double least, double most) { return least + Random::real() * (most - least); }

std::string two(int number) { return (number < 10 ? "0" : "") + std::to_string(number); }

}  // namespace

Life::Life() : isSocial_(chance(0.4)), isEarly_(chance(0.2)) {
  player_.knows = between(0.4, 0.75);
  player_.types = between(0.3, 0.9);
  birthdate_ = two(1 + Random::below(28)) + "-" + two(1 + Random::below(12)) + "-1990";
}

void Life::live() {
  for (now_.day = 0; now_.day < DAYS; ++now_.day) {
    if (now_.day > 0 && !chance(PLAYS)) continue;
    const int sittings = chance(TWICE) ? 2 : 1;
    for (int i = 0; i < sittings; ++i) {
      const double hour = isEarly_ && chance(0.2) ? between(6, 9)
                          : chance(0.3)           ? between(12, 14)
                                                  : between(17, 23);
      Clock::setWall(MIDNIGHT + now_.day * DAY + std::int64_t(hour * double(HOUR)));
      sit(between(8, 22));
    }
  }
}

void Life::sit(double minutes) {
  ++now_.sitting;
  sittings_.push_back(now_.day);
  count({.type = AchOppEnum::CM_SET_PLAYER_INFO, .birthdate = birthdate_});
  if (now_.sitting == 2 && isSocial_) count({AchOppEnum::CM_ON_LOGIN_COMPLETE});
  if (isSocial_ && chance(0.2)) count({.type = AchOppEnum::CM_SEND_ENERGY, .count = 1 + Random::below(5)});
  const double end = now_.minutes + minutes;
  while (now_.minutes < end) playOne();
  if (now_.sitting == 1) count({AchOppEnum::CM_TUTORIAL_COMPLETE});
}

// What a player does next: a token for each slot, some better ones, then the duel.
void Life::playOne() {
  const auto level = LevelManager::instance().getLevel(position_);
  if (!level) return playOthers();
  const int champion = level_.getLastOpenedChampionIndex();
  if (champion < 0) return playDuel(champion);
  const auto tokens = level_.tokens(champion);
  for (int slot = 0; slot < Player::QUESTIONS; ++slot)
    if (slot >= int(tokens.size()) || tokens[std::size_t(slot)] == 0) return playQuestion(champion, slot);
  const int weakest = int(std::ranges::min_element(tokens) - tokens.begin());
  if (tokens[std::size_t(weakest)] < LevelProgress::FULL_TOKEN && chance(IMPROVES))
    return playQuestion(champion, weakest);
  playDuel(champion);
}

void Life::playQuestion(int champion, int slot) {
  const auto answer = player_.answer();
  pass(QUESTION);
  answered(GameTypeEnum::QUESTION, answer);
  const auto token = level_.addToProgress(champion, slot, answer.points());
  finished({.gameType = GameTypeEnum::QUESTION,
            .points = answer.points(),
            .answerResult = answer.isRight,
            .jetonStatus = token.points});
}

void Life::playDuel(int index) {
  const bool isSuper = index < 0;
  const auto level = LevelManager::instance().getLevel(position_);
  champion_->initChampion(isSuper ? level->superChampion : level->champions[std::size_t(index)]);
  const int gameType = isSuper ? GameTypeEnum::SUPER_CHAMPION : GameTypeEnum::CHAMPION;
  if (!isSuper && chance(USES_BONUS)) count({AchOppEnum::CM_BONUS_APPLIED});
  pass(SHOW);
  const auto answers = player_.duel(level_.tokens(index), isSuper);
  for (const auto& answer : answers) {
    pass(BETWEEN);
    answered(gameType, answer);
  }
  const int score = Player::scoreOf(answers), against = champion_->getScore();
  const bool won = score > against;
  if (won) champion_->saveNewRangeIndex();
  finished({.gameType = gameType,
            .answerResult = won,
            .playerScore = score,
            .championInfo = {.levelID = position_,
                             .championID = isSuper ? Player::QUESTIONS : index,
                             .name = champion_->name(),
                             .score = against}});
  if (!won) return;
  if (!isSuper) return void(level_.setProgress(index, 1));
  ++position_;
  level_ = {};
}

void Life::playOthers() {
  pass(SHOW);
  for (int i = 0; i < Player::QUESTIONS; ++i) {
    pass(BETWEEN);
    answered(GameTypeEnum::DEFI_ATTACK, player_.answer());
  }
  finished({.gameType = GameTypeEnum::DEFI_ATTACK, .answerResult = true});
}

// ---- what the game would tell the badges

void Life::answered(int gameType, const Player::Answer& answer) {
  count({.type = AchOppEnum::CM_QUESTION_COMPLETE,
         .gameType = gameType,
         .questionType = answer.mode,
         .isRight = answer.isRight});
}

void Life::finished(BadgeEvent result) {
  result.type = AchOppEnum::CM_COUNTING_RESULT;
  result.birthdate = birthdate_;
  controller_.counting(result);
  check();
}

void Life::count(const BadgeEvent& event) {
  const auto outcome = controller_.counting(event);
  if (!outcome.check.empty()) check(outcome.check);
}

void Life::pass(double seconds) {
  Clock::advance(std::int64_t(seconds * 1000));
  now_.minutes += seconds / 60;
}

void Life::check(const AchievementSet::Ids& ids) {
  const auto obtained = badges_.check(ids);
  for (const auto& badge : badges_.all()) {
    if (!contains(obtained, badge->id())) continue;
    const auto& targets = badge->definition().targets;
    const auto known = std::ranges::count(steps_, badge->id(), &Step::badge);
    for (std::size_t i = std::size_t(known); i < targets.size() && badge->isObtained(i); ++i)
      steps_.push_back({badge->id(), targets[i].threshold, now_});
  }
}

}  // namespace quorbel
