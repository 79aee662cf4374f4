#pragma once

#include "core/AbstractCommand.h"

namespace quorbel {

// Whether the shop may offer what is paid by watching an advert: not to those who have bought something, not
// beyond the limits, not where the adverts can't be reached. Its Params hold the `callback`, a
// Callback<bool>, which is called once.
class CheckRestrictionsForRewardsInShopCommand : public AbstractCommand {
 public:
  void execute(std::any data) override;
};

}  // namespace quorbel
