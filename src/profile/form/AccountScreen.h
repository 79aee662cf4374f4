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

// The player's avatar, which leads to the others, and a form about him. A valid form is stored in his record,
// from where it goes to the server. What was written is still there after a visit to the avatars, unless the
// player has become somebody else at the social network.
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
  virtual DisplayPtr confirmation() { return nullptr; }  // what stands below the form, if anything
  virtual void onLogin() = 0;                            // at the social network, while the form is shown
  void onAppearCompleteHandler() override;
  bool validate() override;

  void show();
  void forget() { draft_.reset(); }
  bool visitsAvatars() const { return visitsAvatars_; }
  virtual bool keepsDraft() const { return visitsAvatars_; }  // what was written, until the next showing

 private:
  DisplayPtr avatar();
  std::vector<DisplayPtr> parts() const;  // that spring up when the screen has come
  void onArrived();
  void watch();  // the face follows what is written, and the name appears on its podium
  void cheer();  // the face is glad for a moment

  std::shared_ptr<AnimationPool> arrivals_;
  std::shared_ptr<AvatarScene> scene_;
  std::shared_ptr<UserAvatarWithText> face_;
  std::shared_ptr<PassingMood> mood_;  // of the face
  std::shared_ptr<AccountForm> form_;
  DisplayPtr confirmation_;
  std::shared_ptr<FormKeys> keys_;
  std::shared_ptr<NativeFieldVisibilityController> fields_;
  std::string account_;  // at the social network, whose profile was shown last
  std::optional<LocalPlayerInfo> draft_;
  bool visitsAvatars_ = false;  // and hasn't stored anything since
};

}  // namespace quorbel
