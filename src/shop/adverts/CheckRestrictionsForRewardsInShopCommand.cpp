#include "shop/adverts/CheckRestrictionsForRewardsInShopCommand.h"

#include "core/Constants.h"
#include "core/Params.h"
#include "server/CheckInternetConnectionCommand.h"
#include "shop/PurchaseManager.h"
#include "shop/adverts/RewardingManager.h"

namespace quorbel {

void CheckRestrictionsForRewardsInShopCommand::execute(std::any data) {
  const auto callback = Params::read<Params>(data).get<Callback<bool>>("callback");
  if (PurchaseManager::instance().isPayingUser() || !RewardingManager::instance().isShopItemRewardAvailable())
    return callback(false);
  const auto onChecked = [callback, self = sharedOf(this)](const Value& result) {
    callback(result["status"].boolean());
  };
  runCommand<CheckInternetConnectionCommand>(
      CheckInternetConnectionCommand::Bag{{this, onChecked}, Constants::REWARD_CHECK_URL()});
}

}  // namespace quorbel
