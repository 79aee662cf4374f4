#pragma once

#include "core/AbstractCommand.h"

namespace quorbel {

// After a result: when it opens the duel against a champion or the super champion, the map will say so. Its
// Params: after a question {jeton: the ProgressChange, tokens: a std::vector<int>}; after a duel {gameType:
// 1, jeton: the ProgressChange}.
class CheckProgressStatusForShowPopups : public AbstractCommand {
 public:
  void execute(std::any data) override;
};

}  // namespace quorbel
