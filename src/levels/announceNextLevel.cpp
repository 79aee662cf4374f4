#include "levels/announceNextLevel.h"

#include "core/Core.h"
#include "notes/NewsNotes.h"
#include "server/FBStatisticManager.h"

namespace quorbel {

void announceNextLevel(int level) {
  constexpr int REPORTED = 3;  // to the social network
  if (level == REPORTED) FBStatisticManager::getIntstance().sendLevelCompleted(level);
  Core::sendNotification(AddLocalNewsNote(AddLocalNewsNote::NEW_LEVEL, 0, Value::Map{{"levelIndex", level}}));
}

}  // namespace quorbel
