#pragma once

#include "core/Setting.h"
#include "ui/buttons/Switch.h"

namespace quorbel {

// A key with a switch, which changes one of the player's settings. That for duels moves only once the server
// knows.
class SettingSwitch : public Sprite {
 public:
  SettingSwitch(Setting setting, std::string text, const char* icon, double width);
  static constexpr const char* FLIPPED = "flipped";  // raised when the player has
  bool isOn() const { return switch_->isActive(); }
  void refresh();  // from the settings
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
