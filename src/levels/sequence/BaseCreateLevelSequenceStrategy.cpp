#include "levels/sequence/BaseCreateLevelSequenceStrategy.h"

#include <algorithm>

namespace quorbel {

BaseCreateLevelSequenceStrategy::BaseCreateLevelSequenceStrategy(const Levels& defaults,
                                                                 const Levels& specials,
                                                                 LevelsProgress& progress, int open)
    : specials_(specials), progress_(progress), next_(open) {
  std::vector<LevelPtr> levels;
  for (const auto& [id, level] : defaults) levels.push_back(level);
  std::stable_sort(levels.begin(), levels.end(),
                   [](const LevelPtr& a, const LevelPtr& b) { return a->index < b->index; });
  for (const auto& level : levels) sequence_.push_back(level->id);
}

void BaseCreateLevelSequenceStrategy::insert(int id, int index) {
  index = std::max(index, 0);  // several levels with one place have gone
  sequence_.insert(sequence_.begin() + std::min<int>(index, int(sequence_.size())), id);
  progress_.place(id).viewIndex = index;
  placed_.insert(id);
  ++next_;
}

std::vector<int> BaseCreateLevelSequenceStrategy::create() {
  placeKnown();
  for (const auto& [id, level] : specials_)
    if (!placed_.count(id)) insert(id, next_);
  return sequence_;
}

void BaseCreateLevelSequenceStrategy::placeKnown() {
  std::vector<LevelProgressModel> known;
  for (const auto& [id, record] : progress_.records())
    if (record.viewIndex != LevelProgressModel::NOT_PLACED) known.push_back(record);
  std::stable_sort(known.begin(), known.end(),
                   [](const auto& a, const auto& b) { return a.viewIndex < b.viewIndex; });
  int gone = 0;  // levels that the content has no longer: those behind them move up
  for (const auto& record : known) {
    if (specials_.count(record.id)) {
      insert(record.id, record.viewIndex - gone);
    } else {
      progress_.deleteLevel(record.id);
      ++gone;
    }
  }
}

}  // namespace quorbel
