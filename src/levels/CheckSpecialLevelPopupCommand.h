#pragma once

#include "core/AbstractCommand.h"

namespace quorbel {

// Counts a visit of the level that has opened, and announces a special one the first time. The callback
// is called once the player has seen it.
class CheckSpecialLevelPopupCommand : public AbstractCommand {
 public:
  void execute(int position, const Callback<>& callback);
};

}  // namespace quorbel
