#pragma once

#include "player/avatar/AvatarPool.h"
#include "player/avatar/AvatarScene.h"
#include "player/avatar/UserAvatarIcon.h"
#include "stage/ListView.h"
#include "ui/RegistationScreen.h"

namespace quorbel {

// The player tries on the avatars: the chosen one stands on the small stage above all the others. It is
// stored with the form that led here, or at once with NEED_SAVE in its DATA. That may also hold the name
// which has just been written.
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
  void setPlaces();  // for the faces, which come when the screen stands
  void clear();
  void choose();
  void present();  // the chosen one, with a small bounce

  std::shared_ptr<AvatarPool> pool_;
  SpritePtr place_;  // of the list
  std::shared_ptr<ListView> list_;
  std::shared_ptr<AvatarScene> scene_;
  std::shared_ptr<UserAvatarIcon> chosen_;
  TweenPtr bounce_;
  double tile_ = 1;  // the scale of those to choose from
};

}  // namespace quorbel
