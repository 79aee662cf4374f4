#include "credits/EnergyManager.h"

#include <algorithm>

#include "core/Constants.h"
#include "core/SOEnum.h"

namespace quorbel {

EnergyManager& EnergyManager::instance() {
  static const auto manager = make<EnergyManager>();
  return *manager;
}

EnergyManager::EnergyManager() : store_(SOEnum::ENERGY_SO_NAME) {
  free_ = int(store_.load()["free"].integer(Constants::ENERGY_FREE_QUESTIONS_COUNT()));
}

void EnergyManager::addFreeEnergy(int value) {
  change(std::max(free_, std::min(free_ + value, Constants::ENERGY_FREE_QUESTIONS_COUNT())));
}

void EnergyManager::spendEnergy(int value) { change(free_ - std::min(value, free_)); }

void EnergyManager::change(int free) {
  free_ = free;
  store_.save(Value::Map{{"free", free_}});
}

}  // namespace quorbel
