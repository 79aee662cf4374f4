#include "levels/CreateLevelSequencesCommand.h"

#include "levels/LevelManager.h"
#include "levels/ProgressManager.h"
#include "levels/sequence/SyncCreateLevelSequenceStrategy.h"

namespace quorbel {

void CreateLevelSequencesCommand::execute(int type) {
  auto& levels = LevelManager::instance();
  auto& progress = ProgressManager::instance();
  const auto create = [&]<class Strategy>() {
    return Strategy(levels.getDefaultLevels(), levels.getSpecialLevels(), progress.getSpecialLevels(),
                    progress.getLastOpenedDefaultLevelIndex())
        .create();
  };
  levels.setLevelSequence(type == OTHER_ACCOUNT ? create.operator()<SyncCreateLevelSequenceStrategy>()
                                                : create.operator()<BaseCreateLevelSequenceStrategy>());
  progress.save(false);
}

}  // namespace quorbel
