#pragma once

#include "profile/settings/NewsInbox.h"
#include "profile/settings/PanelTab.h"
#include "profile/settings/QuickColumn.h"
#include "profile/settings/SettingsPage.h"
#include "stage/Quad.h"
#include "stage/Tween.h"

namespace quorbel {

// All that moves with the panel: the tab, the column and, beside it, one of two pages. It lies to the right
// of the stage and is pulled in by a negative offset.
class PanelSheet : public Sprite {
 public:
  PanelSheet();
  double columnWidth() const;
  double pageWidth() const { return pageWidth_; }

  void place(double offset);
  void reveal(bool v) { inside_->visible(v); }   // out of sight nothing but the tab is drawn
  void arm(bool v) { controls_->touchable(v); }  // whether anything but the tab reacts
  bool armed() const { return controls_->touchable(); }
  void refresh(bool loggedIn);
  void marks(const PanelMarks& marks);
  void showPage(bool messages);
  void leavePage();  // it stays until it is out of sight; the next one is that of the settings
  bool showsMessages() const { return messages_ && !leaves_; }

  const std::shared_ptr<PanelTab> tab;
  const std::shared_ptr<QuickColumn> column;
  const std::shared_ptr<SettingsPage> page;
  const std::shared_ptr<NewsInbox> inbox;

 protected:
  void build() override;

 private:
  void addGround();
  void turnTo(bool messages);
  void mix(double messages);  // how much of them is seen, 0 to 1; the rest is the settings

  double pageWidth_, mix_ = 0;
  bool leaves_ = false, messages_ = false;
  TweenPtr turning_;  // from one page to the other
  SpritePtr inside_, controls_;
  SpritePtr edge_;  // gilded, with its shadow on what lies beside the open panel
};

}  // namespace quorbel
