#pragma once

#include "core/AbstractCommand.h"

namespace quorbel {

// Puts the levels in the order in which they stand on the map, and saves the places of the special levels.
class CreateLevelSequencesCommand : public AbstractCommand {
 public:
  static constexpr int SAME_PLAYER = 0, OTHER_ACCOUNT = 1;
  void execute(int type = SAME_PLAYER);
};

}  // namespace quorbel
