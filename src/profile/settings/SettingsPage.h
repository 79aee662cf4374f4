#pragma once

#include "core/AbstractView.h"
#include "profile/settings/SettingSwitch.h"
#include "profile/settings/TestTools.h"
#include "social/FBButton.h"
#include "ui/buttons/AnswerButton.h"
#include "ui/layout/Stack.h"

namespace quorbel {

// The panel's page of switches and links. `width` is in points of the stage, which it fills from top to
// bottom.
class SettingsPage : public AbstractView {
 public:
  explicit SettingsPage(double width);
  void refresh(bool loggedIn);  // with the social network

 protected:
  void initializeContent() override;

 private:
  void addSwitches();
  void addSocial();
  void addLinks();
  void addFoot();
  void title(const char* text);
  void addSwitch(const char* setting, const char* text);
  std::shared_ptr<AnswerButton> link(const char* text, int colour, double width, Callback<> act) const;
  void onConnection();
  void onCredits();
  Callback<> toPopup(const char* click, const char* popup);  // shows it in place of the panel

  double width_;  // of the content, in units of the design
  std::shared_ptr<Column> content_;
  std::vector<std::shared_ptr<SettingSwitch>> switches_;
  std::shared_ptr<FBButton> connection_;
  std::shared_ptr<AnswerButton> reset_;
  TextFieldPtr userId_;
  std::shared_ptr<TestTools> tools_;  // of test builds
};

}  // namespace quorbel
