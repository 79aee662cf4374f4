#pragma once

#include "core/AbstractCommand.h"

namespace quorbel {

// Puts the levels in the order in which they stand on the map: by number, the special ones at the end.
class CreateLevelSequencesCommand : public AbstractCommand {
 public:
  void execute(std::any data) override;
};

}  // namespace quorbel
