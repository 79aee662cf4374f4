#pragma once

#include "profile/form/AccountScreen.h"

namespace quorbel {

// The screen on which a new player signs up. Only a name is required. The parameter DATA may hold the screen
// that comes next, and its parameters.
class RegistrationScreen1Step : public AccountScreen {
 public:
  static constexpr const char* NAME = "RegistrationScreen1Step";
  static constexpr Param<std::string> NEXT_SCREEN{"nextScreen"};  // none: the screen before this one
  static constexpr Param<Params> NEXT_SCREEN_DATA{"nextScreenData"};
  RegistrationScreen1Step() : AccountScreen("label_inscription", false) {}

  void appear() override;

 protected:
  void ask(AccountForm& form) override;
  DisplayPtr confirmation() override;
  void onBackClick() override;
  void onLogin() override;
  bool keepsDraft() const override;
  void gotoNextStep() override;

 private:
  bool hasFace_ = false;  // false until the first showing, which gives a new player an avatar
};

}  // namespace quorbel
