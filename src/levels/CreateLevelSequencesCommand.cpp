#include "levels/CreateLevelSequencesCommand.h"

#include <algorithm>

#include "levels/LevelManager.h"
#include "levels/ProgressManager.h"

namespace quorbel {

void CreateLevelSequencesCommand::execute(std::any /*data*/) {
  std::vector<LevelPtr> levels;
  for (const auto& [id, level] : LevelManager::instance().levels()) levels.push_back(level);
  std::stable_sort(levels.begin(), levels.end(), [](const LevelPtr& a, const LevelPtr& b) {
    return std::pair(a->type, a->index) < std::pair(b->type, b->index);
  });
  std::vector<int> ids;
  for (const auto& level : levels) ids.push_back(level->id);
  LevelManager::instance().setLevelSequence(std::move(ids));
  ProgressManager::instance().save(false);
}

}  // namespace quorbel
