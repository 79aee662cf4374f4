#pragma once

#include "core/AbstractCommand.h"

namespace quorbel {

// Whether the shop may offer what is paid by watching an advert: not to those who have bought something, not
// beyond the limits, not where the adverts can't be reached. The callback is called once.
class CheckRestrictionsForRewardsInShopCommand : public AbstractCommand {
 public:
  void execute(const Callback<bool>& callback);
};

}  // namespace quorbel
