#include "tutorial/PhaseRules.h"

#include <algorithm>

#include "core/GameTypeEnum.h"
#include "core/MainScreens.h"
#include "device/contains.h"
#include "tutorial/Phase.h"

namespace quorbel {

namespace {

constexpr int ANY = -2, MOST_POINTS = 30;

struct Result {
  int phase;
  bool won;
  int gameType, index;
};
constexpr Result LEADS_ON[] = {
    {6, true, GameTypeEnum::CHAMPION, ANY},
    {8, true, ANY, 0},
    {9, true, ANY, 1},
    {10, true, ANY, 2},
    {11, true, ANY, 5},
    {13, false, GameTypeEnum::CHAMPION, ANY},
    {16, true, GameTypeEnum::CHAMPION, ANY},
    {19, true, GameTypeEnum::CHAMPION, ANY},
    {22, true, GameTypeEnum::CHAMPION, ANY},
    {23, true, GameTypeEnum::CHAMPION, 5},
    {24, true, GameTypeEnum::SUPER_CHAMPION, ANY},
};

bool fits(int rule, int value) { return rule == ANY || rule == value; }

// Where the tutorial has something to say after a duel.
constexpr int TOLD_WHEN_WON[] = {6, 7, 16, 17}, NOT_TOLD_WHEN_LOST[] = {19, 22, 23, 24};

}  // namespace

bool PhaseRules::endsPhase(int phase, int gameType, bool won, int index) {
  return std::any_of(std::begin(LEADS_ON), std::end(LEADS_ON), [&](const Result& row) {
    return row.phase == phase && row.won == won && fits(row.gameType, gameType) && fits(row.index, index);
  });
}

// The first is lost whatever the player does, so that he learns to improve his tokens; the second is won with
// a single point.
int PhaseRules::championScore(int phase, int playerScore, int drawn) {
  if (phase == Phase::LOST_DUEL) return std::min(playerScore + 1, MOST_POINTS);
  if (phase == Phase::REMATCH && playerScore > 0) return std::max(playerScore - 2, 0);
  return drawn;
}

std::string PhaseRules::duelScreen(int phase, bool won) {
  if (won) return contains(TOLD_WHEN_WON, phase) ? MainScreens::TOLD_DUEL_WON : MainScreens::DUEL_WON;
  return contains(NOT_TOLD_WHEN_LOST, phase) ? MainScreens::DUEL_LOST : MainScreens::TOLD_DUEL_LOST;
}

bool PhaseRules::startsClock(int phase) { return phase == Phase::COUNTDOWN; }

}  // namespace quorbel
