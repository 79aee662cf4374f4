#include "credits/gift/CheckDailyRewardCommand.h"

#include "credits/gift/DailyRewardManager.h"

namespace quorbel {

void CheckDailyRewardCommand::execute(int actionType, const Callback<>& callback) {
  const bool both = actionType == ACTION_TYPE_SEND_REQUEST_AND_CHECK_POPUP;
  const bool asks = both || actionType == ACTION_TYPE_SEND_REQUEST;
  const bool shows = both || actionType == ACTION_TYPE_CHECK_POPUP;
  if (!asks && !shows) return;
  const auto end = [callback, shows] {
    callback();
    if (shows) DailyRewardManager::clean();
  };
  if (!DailyRewardManager::NEED_CHECK) return end();
  auto& manager = DailyRewardManager::inst();
  if (asks) manager.sendRequest();
  if (shows) manager.checkForShowPopup({&manager, end});
}

}  // namespace quorbel
