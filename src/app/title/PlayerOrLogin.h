#pragma once

#include "app/title/TitlePrize.h"
#include "player/avatar/UserAvatarIcon.h"
#include "social/FBButton.h"

namespace quorbel {

// The middle of the title screen: the player's portrait and name, or the button to log in at the social
// network. At first neither is shown.
class PlayerOrLogin : public Sprite {
 public:
  static constexpr const char *LOGIN = "login", *PROFILE = "profile";  // what was tapped
  static constexpr const char* PLAYER = "player";  // the player appears, has another name, or disappears

  void layout(double top, double bottom);  // the place between the title and the play button
  Rectangle button() const;                // the place of the login button
  void refresh();                          // the player may have changed
  void loggedIn(bool value);
  Rectangle nameplate() const;  // empty while no player is shown
  void locked(bool value);      // the login button takes no touches
  void waiting(bool value);     // the login button is faint, because it can't be used yet
  void clock(const ClockPtr& v) { clock_ = v; }

 protected:
  void build() override;

 private:
  static bool isAtHome();
  void showPlayer();
  void fade(DisplayObject& object, double to, Callback<> done = {});

  std::shared_ptr<FBButton> login_;
  std::shared_ptr<TitlePrize> prize_;  // shown together with the login button
  std::shared_ptr<BaseButton> player_;
  std::shared_ptr<UserAvatarIcon> icon_;
  SpritePtr caption_;  // the nickname on its plate
  NineImagePtr plate_;
  TextFieldPtr nickname_;
  ClockPtr clock_;
  double loginAlpha_ = 1;
};

}  // namespace quorbel
