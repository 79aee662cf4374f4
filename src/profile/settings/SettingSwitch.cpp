#include "profile/settings/SettingSwitch.h"

#include <algorithm>

#include "core/Constants.h"
#include "core/PlayerSettings.h"
#include "profile/settings/SetDuelAlertsCommand.h"

namespace quorbel {

namespace {
constexpr double KEY = 0.62;  // its corners: the colour below the icon is no wider than that needs
constexpr double ICON = 27, TEXT = 64, END = 8;
constexpr double LETTERS = 24, LARGEST = 29, LINE = 390;  // the row of a phone is so wide
constexpr double TWO_LINES = 0.31;  // of the height: letters that leave room around two lines
constexpr double FACE = 0.47;       // of the height: the middle of what is pressed
constexpr double PRESSED = 0.75;    // how pale it is under the finger
}  // namespace

SettingSwitch::SettingSwitch(Setting setting, std::string text, const char* icon, double width)
    : setting_(setting),
      ground_(panel("rect_link_violet", width, 0)),
      icon_(picture(icon, 0.64)),
      switch_(make<Switch>(std::move(text), PlayerSettings::inst().get(setting_), width - TEXT - END)) {}

void SettingSwitch::build() {
  ground_->corners(KEY);
  icon_->x(ICON - icon_->width() / 2);
  switch_->x(TEXT);
  addChildren(ground_, icon_, switch_);
  touchGroup(true);
  addTouchListener({this, [this](const Touch& touch) {
                      const bool ended = touch.phase == TouchPhase::Ended;
                      alpha(ended ? 1 : PRESSED);
                      if (ended && ownBounds().contains(touch.in(*this))) flip();
                    }});
}

void SettingSwitch::height(double v) {
  ground_->height(v);
  icon_->y(FACE * v - icon_->height() / 2);
  const double largest = std::min(LARGEST, TWO_LINES * v);
  switch_->letters(std::clamp(LETTERS * ground_->width() / LINE, std::min(LETTERS, largest), largest));
  switch_->textHeight(2 * FACE * v);
}

void SettingSwitch::refresh() {
  const bool now = PlayerSettings::inst().get(setting_);
  if (switch_->isActive() != now) switch_->isActive(now);
}

void SettingSwitch::flip() {
  const bool wanted = !isOn();
  const auto onAnswer = [this, wanted] {
    refresh();
    if (isOn() == wanted) dispatchEvent(FLIPPED);
  };
  const Callback<> done{this, onAnswer};
  if (setting_ == Constants::SETTINGS_DEFI_NOTIFICATION)
    return make<SetDuelAlertsCommand>()->execute(wanted, done);
  PlayerSettings::inst().set(setting_, wanted);
  done();
}

}  // namespace quorbel
