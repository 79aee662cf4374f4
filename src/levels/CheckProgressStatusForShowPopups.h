#pragma once

#include "core/AbstractCommand.h"
#include "levels/LevelProgress.h"

namespace quorbel {

// After a result: when it opens the duel against a champion or the super champion, the map will say so.
class CheckProgressStatusForShowPopups : public AbstractCommand {
 public:
  // `tokens`: after a question, all those of its champion.
  void execute(int gameType, const ProgressChange& change, const std::vector<int>& tokens = {});
};

}  // namespace quorbel
