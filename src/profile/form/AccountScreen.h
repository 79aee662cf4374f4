#pragma once

#include <optional>

#include "input/NativeFieldVisibilityController.h"
#include "player/avatar/AvatarScene.h"
#include "player/avatar/PassingMood.h"
#include "player/avatar/UserAvatarWithText.h"
#include "profile/form/AccountForm.h"
#include "profile/form/FormKeys.h"
#include "ui/RegistationScreen.h"
#include "ui/motion/AnimationPool.h"

namespace quorbel {

// Base of the screens with an AccountForm. Above the form is the player's avatar; a tap on it leads to the
// choice of avatars. A valid form is stored in the player's record, which is also sent to the server. What he
// has written is still there after a visit to the avatars, unless he has changed his account at the social
// network meanwhile.
class AccountScreen : public RegistationScreen {
 public:
  void appear() override;
  void hide() override;

 protected:
  AccountScreen(std::string titleTexture, bool sounds)
      : RegistationScreen(std::move(titleTexture)), arrivals_(make<AnimationPool>(nullptr, sounds)) {}

  void build() override;
  void initializeContent() override;
  void fill(Column& content) override;
  virtual void ask(AccountForm& form) = 0;
  virtual DisplayPtr confirmation() { return nullptr; }  // the button below the form, if there is one
  virtual void onLogin() = 0;  // called when the player logs in to the social network on this screen
  void onAppearCompleteHandler() override;
  bool validate() override;

  void show();
  void forget() { draft_.reset(); }
  bool visitsAvatars() const { return visitsAvatars_; }
  virtual bool keepsDraft() const { return visitsAvatars_; }  // whether unstored answers are there next time

 private:
  DisplayPtr avatar();
  std::vector<DisplayPtr> parts() const;  // what pops in when the screen has come
  void onArrived();
  void watch();  // while the player writes, the avatar is impressed, and the podium shows the name
  void cheer();  // the avatar is glad for a moment

  std::shared_ptr<AnimationPool> arrivals_;
  std::shared_ptr<AvatarScene> scene_;
  std::shared_ptr<UserAvatarWithText> face_;
  std::shared_ptr<PassingMood> mood_;  // changes the expression of face_
  std::shared_ptr<AccountForm> form_;
  DisplayPtr confirmation_;
  std::shared_ptr<FormKeys> keys_;
  std::shared_ptr<NativeFieldVisibilityController> fields_;
  std::string account_;  // the player's id at the social network when the form was last shown
  std::optional<LocalPlayerInfo> draft_;  // answers that aren't stored yet
  bool visitsAvatars_ = false;  // the player has gone to the choice of avatars and stored nothing since
};

}  // namespace quorbel
