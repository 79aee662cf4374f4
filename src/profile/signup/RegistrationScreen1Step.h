#pragma once

#include "profile/form/AccountScreen.h"

namespace quorbel {

// A new player says who he is; only a name is needed. Its `data` may hold `nextScreen` and `nextScreenData`;
// without them he goes back to where he came from.
class RegistrationScreen1Step : public AccountScreen {
 public:
  static constexpr const char* NAME = "RegistrationScreen1Step";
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
