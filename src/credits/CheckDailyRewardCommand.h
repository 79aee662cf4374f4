#pragma once

#include "core/AbstractCommand.h"
#include "credits/DailyRewardManager.h"

namespace quorbel {

// Looks once a start whether a gift waits for the player.
class CheckDailyRewardCommand : public AbstractCommand {
 public:
  void execute(std::any /*data*/) override { DailyRewardManager::NEED_CHECK = false; }
};

}  // namespace quorbel
