#pragma once

#include "core/AbstractCommand.h"

namespace quorbel {

// Counts a visit to the level that has just opened. On the first visit to a special level a popup announces
// it. The callback is called when that popup has closed, or at once when there is none.
class CheckSpecialLevelPopupCommand : public AbstractCommand {
 public:
  void execute(int position, const Callback<>& callback);
};

}  // namespace quorbel
