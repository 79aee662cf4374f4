/*
 * Asks the local questions first and goes to the network only for a player who has not paid and
 * may still watch a shop advert.
 */
#include "shop/adverts/CheckRestrictionsForRewardsInShopCommand.h"

#include "core/Constants.h"
#include "server/CheckInternetConnectionCommand.h"
#include "shop/PurchaseManager.h"
#include "shop/adverts/RewardingManager.h"

namespace quorbel {

void CheckRestrictionsForRewardsInShopCommand::execute(const Callback<bool>& callback) {
  if (PurchaseManager::instance().isPayingUser() || !RewardingManager::instance().isShopItemRewardAvailable())
    return callback(false);
  // The lambda holds a shared reference to the command, so the command still exists when the check
  // answers.
  const auto onChecked = [callback, self = sharedOf(this)](const Value& result) {
    callback(result["status"].boolean());
  };
  runCommand<CheckInternetConnectionCommand>(Callback<const Value&>{this, onChecked},
                                             Constants::REWARD_CHECK_URL());
}

}  // namespace quorbel
