#pragma once

#include "ui/buttons/Switch.h"

namespace quorbel {

// Switches one of the player's settings. That for duels moves only once the server knows.
class SettingSwitch : public Switch {
 public:
  SettingSwitch(std::string setting, std::string text, double width);
  void refresh();  // from the settings

 protected:
  void build() override;

 private:
  void flip();

  std::string setting_;
  bool twoLines_;
};

}  // namespace quorbel
