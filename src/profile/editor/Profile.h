#pragma once

#include "profile/form/AccountScreen.h"

namespace quorbel {

// The screen on which the player edits his profile. The back button stores it, if nothing in it is wrong.
// After any other way out only a valid e-mail address is kept.
class Profile : public AccountScreen {
 public:
  static constexpr const char* NAME = "Profile";
  Profile() : AccountScreen("label_profil", true) {}

 protected:
  void ask(AccountForm& form) override;
  void onBackClick() override { onValidir(); }
  void onLogin() override { show(); }
  void gotoNextStep() override { AccountScreen::onBackClick(); }
};

}  // namespace quorbel
