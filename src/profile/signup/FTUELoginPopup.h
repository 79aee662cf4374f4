#pragma once

#include "core/MainPopups.h"
#include "ui/popups/BasePopup.h"

namespace quorbel {

// Asks the player for an account, at the social network or of the game's own, and comes back until there is
// one. Then it raises "ACTION_COMPLETE".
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
  void onLogin(const Notification& note);
  void onScreen(const Notification& note);
  void complete();

  DisplayPtr frame_;
};

}  // namespace quorbel
