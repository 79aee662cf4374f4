#include "levels/sequence/SyncCreateLevelSequenceStrategy.h"

namespace quorbel {

void SyncCreateLevelSequenceStrategy::placeKnown() {
  std::map<std::string, int> completed;  // in the order of the ids as texts
  for (const auto& [id, record] : progress_.records()) {
    const bool isPlaced = record.viewIndex != LevelProgressModel::NOT_PLACED && specials_.count(id);
    if (isPlaced && progress_.levelStatus(id) == LevelEnum::STATUS_IS_COMPLETED)
      completed[std::to_string(id)] = id;
  }
  for (const auto& [text, id] : completed) insert(id, next_ - 1);
}

}  // namespace quorbel
