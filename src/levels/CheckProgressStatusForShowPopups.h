#pragma once

#include "core/AbstractCommand.h"
#include "levels/LevelProgress.h"

namespace quorbel {

// Runs after each game. When the result lets the player challenge the champion or the super champion, a popup
// will say so as soon as the map shows that level again.
class CheckProgressStatusForShowPopups : public AbstractCommand {
 public:
  // After a question, `tokens` holds the points of all slots of the champion.
  void execute(int gameType, const ProgressChange& change, const std::vector<int>& tokens = {});
};

}  // namespace quorbel
