#pragma once

#include "core/AbstractCommand.h"

namespace quorbel {

// Looks for the gift of the day: asks the server, shows the gift on the map, or both. The callback is
// called once the look has ended; for a mere question to the server only when none is needed.
class CheckDailyRewardCommand : public AbstractCommand {
 public:
  static constexpr int ACTION_TYPE_SEND_REQUEST = 1, ACTION_TYPE_CHECK_POPUP = 2,
                       ACTION_TYPE_SEND_REQUEST_AND_CHECK_POPUP = 3;
  void execute(int actionType, const Callback<>& callback = {});
};

}  // namespace quorbel
