#pragma once

#include "player/avatar/AvatarPool.h"
#include "player/avatar/AvatarScene.h"
#include "player/avatar/UserAvatarIcon.h"
#include "stage/ListView.h"
#include "ui/RegistationScreen.h"

namespace quorbel {

// The screen on which the player chooses his avatar. The chosen one stands on a small stage above the list of
// all avatars. The choice is stored with the form from which the player has come or, if the parameter DATA
// holds NEED_SAVE, at once. WRITTEN_NAME in DATA is the name that he has just written in that form.
class RegistrationScreen3Step : public RegistationScreen {
 public:
  static constexpr const char* NAME = "Avatars";
  static constexpr Param<bool> NEED_SAVE{"needSave"};
  static constexpr Param<std::string> WRITTEN_NAME{"name"};
  RegistrationScreen3Step() : RegistationScreen("label_avatar") {}
  void appear() override;
  void hide() override;

 protected:
  void fill(Column& content) override;
  void onNext() override;
  void onAppearCompleteHandler() override;
  void onHideCompleteHandler() override;

 private:
  void setPlaces();  // shows a disc in each avatar's place until the avatars appear
  void clear();
  void choose();
  void present();  // shows the chosen avatar on the stage, with a small bounce

  std::shared_ptr<AvatarPool> pool_;
  SpritePtr place_;  // holds the list
  std::shared_ptr<ListView> list_;
  std::shared_ptr<AvatarScene> scene_;
  std::shared_ptr<UserAvatarIcon> chosen_;
  TweenPtr bounce_;
  double tile_ = 1;  // the scale of the avatars in the list
};

}  // namespace quorbel
