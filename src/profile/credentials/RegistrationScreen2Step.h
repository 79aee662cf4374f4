#pragma once

#include "player/UserInfo.h"
#include "profile/credentials/RegistrationScreen4Step.h"

namespace quorbel {

// The screen to sign up with an e-mail address and a password. It isn't in use yet: nothing opens it, and it
// sends nothing.
class RegistrationScreen2Step : public RegistrationScreen4Step {
 public:
  static constexpr const char* NAME = "RegistrationScreen2Step";
  RegistrationScreen2Step() : RegistrationScreen4Step("label_inscription") {}

  void appear() override {
    if (const auto& known = UserInfo::instance()->local().email; !known.empty()) email_->text(known);
    RegistrationScreen4Step::appear();
  }

 protected:
  void fill(Column& content) override { addFields(content); }
};

}  // namespace quorbel
