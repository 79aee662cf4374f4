#pragma once

#include "core/AbstractCommand.h"

namespace quorbel {

// Finds out whether the shop may offer products that are paid for by watching an advert. It may not if the
// player has ever bought something, has watched as many adverts as RewardingManager allows, or has no
// connection to the adverts. The callback is called once.
class CheckRestrictionsForRewardsInShopCommand : public AbstractCommand {
 public:
  void execute(const Callback<bool>& callback);
};

}  // namespace quorbel
