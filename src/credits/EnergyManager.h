#pragma once

#include "core/AbstractModel.h"
#include "core/SORepository.h"

namespace quorbel {

// The gauge with the credits that games are paid from. A first version: one pool that games fill and empty,
// kept on this device; it doesn't recharge yet.
class EnergyManager : public AbstractModel {
 public:
  static EnergyManager& instance();
  EnergyManager();

  int currentFullEnergy() const { return free_; }
  void addFreeEnergy(int value);  // up to the gauge's maximum
  void spendEnergy(int value);    // no more than there is

 private:
  void change(int free);

  SORepository store_;
  int free_ = 0;
};

}  // namespace quorbel
