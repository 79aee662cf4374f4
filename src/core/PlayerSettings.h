#pragma once

#include <string>

#include "core/AbstractModel.h"
#include "core/SORepository.h"

namespace quorbel {

// What the player has switched on or off, by the names of Constants::SETTINGS_... Kept at once; sound and
// music follow at once. What isn't kept is off: a new setting is so for everybody who has played before.
class PlayerSettings : public AbstractModel {
 public:
  static PlayerSettings& inst();
  bool get(const std::string& name) const { return values_[name].truthy(); }
  void set(const std::string& name, bool value);

 protected:
  void build() override;

 private:
  void applySounds() const;

  SORepository store_;
  Value values_;
};

}  // namespace quorbel
