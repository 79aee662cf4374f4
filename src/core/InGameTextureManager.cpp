#include "core/InGameTextureManager.h"

#include <utility>

namespace quorbel {

InGameTextureManager& InGameTextureManager::inst() {
  static const auto manager = make<InGameTextureManager>();
  return *manager;
}

void InGameTextureManager::load(Callback<> done) { loan_->take(std::exchange(asked_, {}), std::move(done)); }

void InGameTextureManager::unload(const std::vector<std::string>& names) {
  if (names.empty())
    loan_->giveBack();
  else
    loan_->giveBack(names);
}

}  // namespace quorbel
