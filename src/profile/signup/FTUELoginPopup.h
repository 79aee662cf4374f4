#pragma once

#include "core/Constants.h"
#include "core/MainPopups.h"
#include "ui/popups/BasePopup.h"

namespace quorbel {

struct ServiceFBNote;
struct ShowScreenNote;

// Asks the player to log in to the social network or to sign up in the game. The popup comes back until he
// has done one of them; then it raises "ACTION_COMPLETE".
class FTUELoginPopup : public BasePopup {
 public:
  static constexpr const char *NAME = MainPopups::SIGN_IN, *ACTION_COMPLETE = "ACTION_COMPLETE";
  std::string name() const override { return NAME; }

 protected:
  void prepareComponents() override;
  void addChildren() override;
  void layout() override;

 private:
  void onNetwork();
  void onSignUp();
  void onLogin(const ServiceFBNote& note);
  void onScreen(const ShowScreenNote& note);
  void complete();

  Point size_ = Constants::POPUP_SMALL_SIZE;
  DisplayPtr frame_;
};

}  // namespace quorbel
