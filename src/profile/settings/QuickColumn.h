#pragma once

#include <array>

#include "core/AbstractView.h"
#include "core/Setting.h"
#include "profile/settings/PanelMarks.h"
#include "profile/settings/SettingsToggleButton.h"

namespace quorbel {

// The column of round buttons in the settings panel. Two of them open a page of the panel: for these the
// column calls onSettings and onNews. It handles the others itself.
class QuickColumn : public AbstractView {
 public:
  static constexpr double WIDTH = 120;
  enum Button { PROFILE, BADGES, NEWS, RANKING, SETTINGS, HELP, SOUND, MUSIC, COUNT };

  Callback<> onSettings, onNews;
  void popIn();    // the buttons pop in one after another, as the panel opens
  void refresh();  // updates which buttons may be touched, and which are switched on
  void screen(const std::string& name);
  void page(bool settings, bool news) {
    toggle(SETTINGS).selected(settings);
    toggle(NEWS).selected(news);
  }
  void marks(const PanelMarks& marks);

 protected:
  void initializeContent() override;

 private:
  void addBoard();  // the ground behind all buttons
  void addSign(Button above, Button below);
  std::shared_ptr<CustomButton> add(Button which);
  SettingsToggleButton& toggle(Button which) { return static_cast<SettingsToggleButton&>(*buttons_[which]); }
  SpritePtr addOff(Button which);
  void showScreen(Button by, const char* name, const char* besides);
  void onHelp();
  void flip(Setting setting);

  std::array<std::shared_ptr<CustomButton>, COUNT> buttons_;
  std::array<Point, COUNT> homes_;  // the places of the buttons, by their upper left corners
  SpritePtr soundOff_, musicOff_;   // struck-out pictures, shown while sounds or music are off
  ImagePtr badgeMark_, newsMark_;
  std::string screen_;
};

}  // namespace quorbel
