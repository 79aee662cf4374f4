#pragma once

#include "player/UserInfo.h"
#include "profile/credentials/RegistrationScreen4Step.h"

namespace quorbel {

// To sign up with an address and a password. Nothing leads here and nothing is sent yet.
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
