#pragma once

#include "core/AbstractCommand.h"

namespace quorbel {

// Counts a visit of the level that has opened, and announces a special one the first time. Its Params:
// {levelIndex: the position, callback: a Callback<>, called once the player has seen it}.
class CheckSpecialLevelPopupCommand : public AbstractCommand {
 public:
  void execute(std::any data) override;
};

}  // namespace quorbel
