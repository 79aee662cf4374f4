/*
 * Gives an opponent the look of a champion and draws his score from one of three ranges, leaving
 * out the one kept in store_. getScore() remembers the range it drew, and saveNewRangeIndex()
 * writes that to the store, so it has to follow a draw.
 */
#include "duels/ChampionInfo.h"

#include <cmath>
#include <vector>

#include "core/SOEnum.h"
#include "device/Random.h"
#include "tutorial/Tutorial.h"

namespace quorbel {

ChampionInfo::ChampionInfo() : PlayerInfo(AvatarBorderEnum::CHAMPION), store_(SOEnum::RANGE_INDEX_SO_NAME) {}

void ChampionInfo::initChampion(ChampionPtr definition) {
  definition_ = std::move(definition);
  if (!definition_) return;
  type(definition_->isSuper ? AvatarBorderEnum::SUPER_CHAMPION : AvatarBorderEnum::CHAMPION);
  avatarStr(definition_->avatar);
}

int ChampionInfo::getScore(bool saveScoreAndShowAtNextTime) {
  if (!definition_) return PlayerInfo::getScore();
  if (_savedScore > -1) {
    score(std::exchange(_savedScore, -1));
    return score();
  }
  std::vector<int> ranges{LOW, MEDIUM, HIGH};
  // A stored value other than 1, 2 or 3 erases nothing, and all three ranges stay possible.
  std::erase(ranges, int(store_.load()["rangeIndex"].integer()));
  _newRangeIndex = ranges[std::size_t(Random::below(int(ranges.size())))];

  const ChampionVO& c = *definition_;
  const int low[] = {c.low_min_score, c.medium_min_score, c.high_min_score};
  const int high[] = {c.low_max_score, c.medium_max_score, c.high_max_score};
  const int from = low[_newRangeIndex - 1], to = high[_newRangeIndex - 1];
  // From 100 to 200 with a random 0.25, floor(100 * 0.25 + 0.5) is 25, so the score is 125.
  int drawn = from + int(std::floor((to - from) * Random::real() + 0.5));
  if (Tutorial::inProgress()) drawn = Tutorial::instance().getChampionScore(drawn);
  score(drawn);
  if (saveScoreAndShowAtNextTime) _savedScore = drawn;
  return drawn;
}

void ChampionInfo::saveNewRangeIndex() { store_.save(Value::Map{{"rangeIndex", _newRangeIndex}}); }

}  // namespace quorbel
