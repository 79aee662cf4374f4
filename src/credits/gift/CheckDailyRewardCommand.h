#pragma once

#include "core/AbstractCommand.h"

namespace quorbel {

// Looks for the gift of the day: asks the server for it, shows it on the map, or both. The callback is called
// when the player has seen the gift, or if there is none. With ACTION_TYPE_SEND_REQUEST it is called only if
// the server needn't be asked.
class CheckDailyRewardCommand : public AbstractCommand {
 public:
  static constexpr int ACTION_TYPE_SEND_REQUEST = 1, ACTION_TYPE_CHECK_POPUP = 2,
                       ACTION_TYPE_SEND_REQUEST_AND_CHECK_POPUP = 3;
  void execute(int actionType, const Callback<>& callback = {});
};

}  // namespace quorbel
