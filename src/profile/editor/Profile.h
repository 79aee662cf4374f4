#pragma once

#include "profile/form/AccountScreen.h"

namespace quorbel {

// The player's profile. The way back stores it, if nothing in it is wrong; any other way out stores nothing.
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
