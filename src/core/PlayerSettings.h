#pragma once

#include "core/AbstractModel.h"
#include "core/SORepository.h"
#include "core/Setting.h"

namespace quorbel {

// What the player has switched on or off in the settings. Each change is saved and applied at once.
class PlayerSettings : public AbstractModel {
 public:
  static PlayerSettings& inst();
  bool get(Setting setting) const { return values_[setting.name()].truthy(); }
  void set(Setting setting, bool value);

 protected:
  void build() override;

 private:
  void applySounds() const;

  SORepository store_;
  Value values_;
};

}  // namespace quorbel
