#pragma once

#include "profile/settings/NewsInbox.h"
#include "profile/settings/PanelTab.h"
#include "profile/settings/QuickColumn.h"
#include "profile/settings/SettingsPage.h"
#include "stage/Quad.h"
#include "stage/Tween.h"

namespace quorbel {

// The moving part of the settings panel: the tab, the column of buttons and, beside it, the page of settings
// or that of news. It lies to the right of the stage; a negative offset moves it in.
class PanelSheet : public Sprite {
 public:
  PanelSheet();
  double columnWidth() const;
  double pageWidth() const { return pageWidth_; }

  void place(double offset);
  void reveal(bool v) { inside_->visible(v); }   // false: only the tab is drawn
  void arm(bool v) { controls_->touchable(v); }  // false: only the tab takes touches
  bool armed() const { return controls_->touchable(); }
  void refresh(bool loggedIn);
  void marks(const PanelMarks& marks);
  void showPage(bool messages);
  void leavePage();  // goes back to the page of settings, as soon as the present page is out of sight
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
  void mix(double messages);  // 0 shows the settings, 1 the news, and what is between a mixture

  double pageWidth_, mix_ = 0;
  bool leaves_ = false, messages_ = false;
  TweenPtr turning_;  // dissolves one page into the other
  SpritePtr inside_, controls_;
  SpritePtr edge_;  // the panel's golden edge, and its shadow
};

}  // namespace quorbel
