#include "levels/progress/BaseLevelsProgress.h"

#include <algorithm>
#include <limits>
#include <utility>

namespace quorbel {

const LevelProgress& BaseLevelsProgress::of(int key) const {
  static const LevelProgress none;
  const auto found = won_.find(key);
  return found == won_.end() ? none : found->second;
}

bool BaseLevelsProgress::setLevelProgress(int key, int result) {
  if (has(key)) won_[key].setLevelProgress(result);
  return has(key);
}

int BaseLevelsProgress::getChallengedChampionsCount() const {
  int count = 0;
  for (const auto& [key, level] : won_) count += level.beatenChampions();
  return count;
}

bool BaseLevelsProgress::levelIsOpen(int key) const {
  return key == 1 || has(key) || (key > 1 && of(key - 1).isComplete());
}

int BaseLevelsProgress::levelStatus(int key) const {
  if (of(key).isComplete()) return LevelEnum::STATUS_IS_COMPLETED;
  const auto before = of(key - 1).duels();
  const bool isBought = before.size() > LevelProgress::DUEL && has(key);  // after a lost duel
  const bool isOpened = key == 1 || has(key + 1) || of(key - 1).isComplete() || isBought;
  return isOpened ? LevelEnum::STATUS_IS_OPENED : LevelEnum::STATUS_IS_COSED;
}

int BaseLevelsProgress::getLastOpenedLevelIndex() const {
  int open = 0;
  for (int number = 1; number <= count_; ++number) open += levelIsOpen(number);
  return std::max(open, 1);
}

bool BaseLevelsProgress::openNextLevel() {
  auto after = won_.upper_bound(count_);  // the server may have sent numbers that are no levels here
  int next = (after == won_.begin() ? 1 : std::prev(after)->first) + 1;  // the first needs no entry
  if (of(next - 1).isComplete() && next < count_) ++next;  // won while the purchase was confirmed
  if (has(next)) return false;
  won_[next].addToProgress(0, 0, 0);  // the mark of a bought level
  return true;
}

BaseLevelsProgress::Won BaseLevelsProgress::read(const Value& stored) {
  Won won;
  const auto add = [&won](std::int64_t number, const Value& level) {
    const bool isLevel = number > 0 && number < std::numeric_limits<int>::max();  // word keys read as 0
    if (isLevel && (level.isMap() || level.isList())) won[int(number)] = LevelProgress::fromObject(level);
  };
  for (const auto& [number, level] : stored.map()) add(Value(number).integer(), level);
  for (std::size_t i = 0; i < stored.list().size(); ++i) add(std::int64_t(i), stored.at(i));
  return won;
}

Value BaseLevelsProgress::toLocalObject() const {
  Value tree = Value::Map{};
  for (const auto& [number, level] : won_) tree.set(std::to_string(number), level.toObject());
  return tree;
}

SyncResult BaseLevelsProgress::sync(const Value& remote) {
  const Won others = read(remote);
  SyncResult result;
  for (auto& [number, level] : won_) {
    const auto other = others.find(number);
    result.needSave |= level.isAheadOf(other == others.end() ? LevelProgress() : other->second);
    result.needSave |= std::exchange(level.needSave, false);
  }
  for (const auto& [number, level] : others)
    if (!level.needSave) result.wasBetterResults |= won_[number].takeBetter(level);
  return result;
}

}  // namespace quorbel
