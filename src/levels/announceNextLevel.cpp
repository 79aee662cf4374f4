#include "levels/announceNextLevel.h"

#include "core/Core.h"
#include "notes/NewsNotes.h"
#include "server/FBStatisticManager.h"

namespace quorbel {

void announceNextLevel(int position) {
  constexpr int REPORTED = 3;  // to the social network
  if (position == REPORTED) FBStatisticManager::getIntstance().sendLevelCompleted(position);
  Core::sendNotification(
      AddLocalNewsNote(AddLocalNewsNote::NEW_LEVEL, 0, Value::Map{{"levelIndex", position}}));
}

}  // namespace quorbel
