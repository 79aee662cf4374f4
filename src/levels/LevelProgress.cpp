/*
 * Keeps one level's results as numbers that compare directly: -1 for never played, 0 for played
 * without gain, above that a gain. Recording a duel and joining two copies both keep the larger
 * number, so a win outlives a later defeat or an older copy. The questions about what may be
 * played next are worked out from these numbers on each call, with no state of their own.
 * fromObject() and toObject() carry them to and from a stored tree, where a missing key stands for
 * -1.
 */
#include "levels/LevelProgress.h"

#include <algorithm>

namespace quorbel {

namespace {

constexpr std::size_t DUEL = LevelProgress::DUEL;

// Cuts the unplayed end off and turns the gaps before it into 0, so {1, -1, 0, -1} becomes {1, 0,
// 0}. The cut must come first: once -1 has become 0, a gap looks like a defeat.
std::vector<int> untilLastPlayed(std::vector<int> values) {
  while (!values.empty() && values.back() < 0) values.pop_back();
  for (int& value : values) value = std::max(value, 0);
  return values;
}

// Lists and maps both occur, from the server too; so may anything else.
const Value& child(const Value& parent, std::size_t key) {
  return parent.isList() ? parent.at(key) : parent[std::to_string(key)];
}

// A missing entry gives -1, anything else is forced into the range the rest of the class relies
// on. The clamp works on 64 bits before the cast, so a huge number becomes the maximum instead of
// wrapping round.
int points(const Value& parent, std::size_t key) {
  const int most = key == DUEL ? 1 : LevelProgress::FULL_TOKEN;
  const Value& found = child(parent, key);
  return found.isNull() ? -1 : int(std::clamp<std::int64_t>(found.integer(), 0, most));
}

}  // namespace

LevelProgress::LevelProgress() {
  for (auto& champion : champions_) champion.fill(-1);
}

// An index outside the table gets a champion who was never played, so the questions can be asked
// without a check. The recording methods use at() instead and throw.
const LevelProgress::Champion& LevelProgress::champion(int index) const {
  static const Champion none{-1, -1, -1, -1, -1, -1, -1};
  return index >= 0 && index < int(champions_.size()) ? champions_[std::size_t(index)] : none;
}

// The slot must be below DUEL: 6 would pass at() and change the duel's result.
ProgressChange LevelProgress::addToProgress(int championIndex, int slot, int points) {
  int& held = champions_.at(std::size_t(championIndex)).at(std::size_t(slot));
  const int before = held;
  // An unplayed slot counts from 0, not from -1: 2 points make it 2, unless a full token is less.
  held = std::min(std::max(before, 0) + points, FULL_TOKEN);
  return {before <= 0 && held > 0, slot, held, before > 0 ? before : -1};
}

// isNew is true just for the step from no win to a win; winning again reports false.
ProgressChange LevelProgress::setProgress(int championIndex, int result) {
  int& held = champions_.at(std::size_t(championIndex))[DUEL];
  const bool isFirstWin = held <= 0 && result > 0;
  held = std::max(held, result);
  return {isFirstWin, championIndex, held};
}

void LevelProgress::setLevelProgress(int result) { super_ = std::max(super_, result); }

std::vector<int> LevelProgress::duels() const {
  std::vector<int> results;
  for (const auto& champion : champions_) results.push_back(champion[DUEL]);
  // The super champion's result comes last, so once it is recorded the list has all seven entries,
  // with 0 for duels never played.
  results.push_back(super_);
  return untilLastPlayed(results);
}

std::vector<int> LevelProgress::tokens(int championIndex) const {
  const Champion& played = champion(championIndex);
  return untilLastPlayed({played.begin(), played.begin() + DUEL});
}

int LevelProgress::beatenChampions() const {
  return int(std::count_if(champions_.begin(), champions_.end(), [](auto& c) { return c[DUEL] > 0; }));
}

int LevelProgress::canPlayToQuestion(int championIndex, int slot) const {
  if (slot < 0 || slot >= DUEL) return Playable::NOT_YET;
  const Champion& played = champion(championIndex);
  if (played[std::size_t(slot)] < FULL_TOKEN) return Playable::NOW;
  // Comparing for equality is enough because both adding and reading cap a slot at FULL_TOKEN.
  const bool allFull = std::count(played.begin(), played.begin() + DUEL, FULL_TOKEN) == DUEL;
  return allFull ? Playable::DONE : Playable::SLOT_FULL;
}

int LevelProgress::canPlayWithChampion(int championIndex) const {
  const Champion& played = champion(championIndex);
  if (played[DUEL] > 0) return Playable::DONE;
  // One point in each slot is enough for the duel; full tokens aren't needed.
  const bool hasAllTokens =
      std::all_of(played.begin(), played.begin() + DUEL, [](int points) { return points > 0; });
  return hasAllTokens ? Playable::NOW : Playable::NOT_YET;
}

int LevelProgress::canPlayWithSuperChampion() const {
  if (super_ > 0) return Playable::DONE;
  return beatenChampions() == int(champions_.size()) ? Playable::NOW : Playable::NOT_YET;
}

int LevelProgress::getLastOpenedChampionIndex() const {
  if (champions_.back()[DUEL] > 0) return -1;
  const auto results = duels();
  if (results.empty()) return 0;
  // After a win the next champion follows, after a defeat the same one stays: {1, 1} gives 2, {1,
  // 0} gives 1.
  return int(results.size()) - (results.back() > 0 ? 0 : 1);
}

bool LevelProgress::isPlayed(const Champion& champion) {
  return std::any_of(champion.begin(), champion.end(), [](int value) { return value >= 0; });
}

bool LevelProgress::isAheadOf(const LevelProgress& other) const {
  if (super_ > other.super_) return true;
  for (std::size_t c = 0; c < champions_.size(); ++c) {
    const Champion &own = champions_[c], &others = other.champions_[c];
    // A champion who was tried without gaining a point still counts here when the other copy knows
    // nothing of him.
    if (isPlayed(own) && !isPlayed(others)) return true;
    for (std::size_t key = 0; key <= DUEL; ++key) {
      const bool isWorthIt = others[key] >= 0 || key == DUEL || own[key] > 0;  // an empty slot isn't missed
      if (own[key] > others[key] && isWorthIt) return true;
    }
  }
  return false;
}

bool LevelProgress::takeBetter(const LevelProgress& other) {
  // A lost super duel is taken over but not reported: 0 against -1 leaves wasBetter false. For the
  // champions' entries below, the same step does count.
  bool wasBetter = other.super_ > std::max(super_, 0);
  super_ = std::max(super_, other.super_);
  for (std::size_t c = 0; c < champions_.size(); ++c) {
    for (std::size_t key = 0; key <= DUEL; ++key) {
      // The comparison has to come before the next line, which makes both values equal.
      wasBetter |= other.champions_[c][key] > champions_[c][key];
      champions_[c][key] = std::max(champions_[c][key], other.champions_[c][key]);
    }
  }
  return wasBetter;
}

LevelProgress LevelProgress::fromObject(const Value& stored) {
  LevelProgress progress;
  for (std::size_t c = 0; c < progress.champions_.size(); ++c)
    for (std::size_t key = 0; key <= DUEL; ++key) progress.champions_[c][key] = points(child(stored, c), key);
  // The super champion's result lies beside the champions, under key 6 of the level itself.
  progress.super_ = points(stored, DUEL);
  // The mark counts by being there, whatever its value.
  progress.needSave = stored.has("needSave");
  return progress;
}

Value LevelProgress::toObject() const {
  Value level = Value::Map{};
  for (std::size_t c = 0; c < champions_.size(); ++c) {
    Value champion = Value::Map{};
    for (std::size_t key = 0; key <= DUEL; ++key)
      if (champions_[c][key] >= 0) champion.set(std::to_string(key), champions_[c][key]);
    // Champions without any entry are left out, so an unplayed level without the mark gives an
    // empty map.
    if (champion.size() > 0) level.set(std::to_string(c), champion);
  }
  if (super_ >= 0) level.set(std::to_string(DUEL), super_);
  if (needSave) level.set("needSave", true);
  return level;
}

}  // namespace quorbel
