#pragma once

#include "core/AbstractView.h"
#include "profile/settings/Onlooker.h"
#include "profile/settings/SettingSwitch.h"
#include "profile/settings/SettingsSection.h"
#include "profile/settings/TestTools.h"
#include "social/FBButton.h"
#include "ui/layout/Stack.h"

namespace quorbel {

// The page of the settings panel with switches and links. It is as high as the stage, and `width` is in the
// stage's points.
class SettingsPage : public AbstractView {
 public:
  explicit SettingsPage(double width);
  void refresh(bool loggedIn);  // `loggedIn`: to the social network
  void present() { player_->present(); }

 protected:
  void initializeContent() override;

 private:
  void addSwitches();
  void addSocial();
  void addLinks();
  void addPages(SettingsSection& section);
  void addFoot();
  SettingsSection& addSection(const char* title);
  void addSwitch(SettingsSection& section, Setting setting, const char* text, const char* icon);
  using Link = std::shared_ptr<IconAndTextButton>;
  Link link(const char* text, const char* icon, const char* colour, double width, Callback<> act);
  Link fit(const Link& link, double width);
  void fitRows();
  void onConnection();
  void onCredits();
  // Returns what a link does: it reports the click, closes the panel and shows the popup.
  Callback<> toPopup(const char* click, const char* popup);

  double page_, width_;  // the widths of the page and of what is on it, in units of the design
  std::shared_ptr<Column> content_;
  std::shared_ptr<Onlooker> player_;  // hidden if the page has no room for him
  std::vector<std::shared_ptr<SettingsSection>> sections_;
  std::vector<std::shared_ptr<SettingSwitch>> switches_;
  std::vector<Link> links_;
  std::shared_ptr<FBButton> connection_;
  Link reset_;
  TextFieldPtr userId_;
  std::shared_ptr<TestTools> tools_;  // only in test builds
};

}  // namespace quorbel
