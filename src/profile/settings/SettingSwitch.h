#pragma once

#include "core/Setting.h"
#include "ui/buttons/Switch.h"

namespace quorbel {

// A row of the settings page with a switch, which changes one of the player's settings. The switch for duels
// only moves when the server has agreed.
class SettingSwitch : public Sprite {
 public:
  SettingSwitch(Setting setting, std::string text, const char* icon, double width);
  static constexpr const char* FLIPPED = "flipped";  // raised when the player has changed the setting
  bool isOn() const { return switch_->isActive(); }
  void refresh();  // shows the setting as it is stored
  using Sprite::height;
  void height(double v) override;

 protected:
  void build() override;

 private:
  void flip();

  Setting setting_;
  NineImagePtr ground_;
  ImagePtr icon_;
  std::shared_ptr<Switch> switch_;
};

}  // namespace quorbel
