#pragma once

#include "player/avatar/AvatarScene.h"
#include "player/avatar/UserAvatarIcon.h"
#include "profile/form/FormKeys.h"
#include "profile/form/TextEntry.h"
#include "ui/RegistationScreen.h"

namespace quorbel {

// The screen to sign in with an e-mail address and a password. It isn't in use yet: nothing opens it, and it
// sends nothing.
class RegistrationScreen4Step : public RegistationScreen {
 public:
  static constexpr const char* NAME = "RegistrationScreen4Step";
  explicit RegistrationScreen4Step(std::string title = "label_connexion")
      : RegistationScreen(std::move(title)) {}
  void appear() override;
  void hide() override;

 protected:
  void fill(Column& content) override;
  // Adds the avatar's stage and both fields. The stage takes the room that the fields and `below` leave.
  void addFields(Column& content, double below = 0);
  void onAppearCompleteHandler() override;

  EntryPtr email_, password_;

 private:
  std::shared_ptr<AvatarScene> scene_;
  std::shared_ptr<UserAvatarIcon> face_;
  std::shared_ptr<FormKeys> keys_;
  void fieldsVisible(bool v);
};

}  // namespace quorbel
