#include "credits/gift/CheckDailyRewardCommand.h"

#include "core/Params.h"
#include "credits/gift/DailyRewardManager.h"

namespace quorbel {

void CheckDailyRewardCommand::execute(std::any data) {
  const auto params = Params::read<Params>(data);
  const int type = params.get<int>("actionType");
  const auto callback = params.get<Callback<>>("callback");
  const bool asks = type == ACTION_TYPE_SEND_REQUEST || type == ACTION_TYPE_SEND_REQUEST_AND_CHECK_POPUP,
             shows = type == ACTION_TYPE_CHECK_POPUP || type == ACTION_TYPE_SEND_REQUEST_AND_CHECK_POPUP;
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
