#pragma once

#include "profile/form/AccountScreen.h"

namespace quorbel {

// A new player says who he is; only a name is needed. Its `data` may hold `nextScreen` and `nextScreenData`;
// without them he goes back to where he came from.
class RegistrationScreen1Step : public AccountScreen {
 public:
  static constexpr const char* NAME = "RegistrationScreen1Step";
  static constexpr Param<std::string> NEXT_SCREEN{"nextScreen"};  // none: back to where it was opened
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
  bool hasFace_ = false;  // from here, or from elsewhere
};

}  // namespace quorbel
