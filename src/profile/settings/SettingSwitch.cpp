#include "profile/settings/SettingSwitch.h"

#include "core/Constants.h"
#include "core/PlayerSettings.h"
#include "profile/settings/SetDuelAlertsCommand.h"
#include "stage/Quad.h"

namespace quorbel {

namespace {
constexpr double TWO_LINES = 68;
}

SettingSwitch::SettingSwitch(std::string setting, std::string text, double width)
    : Switch(text, PlayerSettings::instance().get(setting), width),
      setting_(std::move(setting)),
      twoLines_(text.find('\n') != std::string::npos) {}

void SettingSwitch::build() {
  Switch::build();
  if (twoLines_) textHeight(TWO_LINES);
  auto finger = make<Quad>(switchWidth, height());  // the text and what lies between count too
  finger->alpha(0);
  addChildAt(finger, 0);
  touchGroup(true);
  addTouchListener({this, [this](const Touch& touch) {
                      if (touch.phase == TouchPhase::Ended && ownBounds().contains(touch.in(*this))) flip();
                    }});
}

void SettingSwitch::refresh() {
  const bool now = PlayerSettings::instance().get(setting_);
  if (isActive() != now) isActive(now);
}

void SettingSwitch::flip() {
  const bool wanted = !isActive();
  if (setting_ == Constants::SETTINGS_DEFI_NOTIFICATION) {
    make<SetDuelAlertsCommand>()->execute(SetDuelAlertsCommand::Bag{wanted, {this, &SettingSwitch::refresh}});
  } else {
    PlayerSettings::instance().set(setting_, wanted);
    refresh();
  }
}

}  // namespace quorbel
