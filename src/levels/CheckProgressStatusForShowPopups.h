#pragma once

#include "core/AbstractCommand.h"
#include "levels/LevelProgress.h"

namespace quorbel {

// When a result has opened the duel against a champion or the super champion, the map will say so as soon as
// the player is there.
class CheckProgressStatusForShowPopups : public AbstractCommand {
 public:
  // `tokens`: after a question, all those of its champion.
  void execute(int gameType, const ProgressChange& change, const std::vector<int>& tokens = {});
};

}  // namespace quorbel
