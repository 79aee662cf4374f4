#pragma once

#include "social/connect/CommonFBPopup.h"

namespace quorbel {

// Offers the player to log in to the social network or, if he is logged in, to log out. The popup changes at
// once if he is logged in or out while it is shown.
class FacebookConnectPopup : public CommonFBPopup {
 public:
  static constexpr const char* NAME = "FacebookConnectPopup";
  // Tells the player why he is asked, in place of the usual text. It counts for one showing.
  static constexpr Param<std::string> TEXT{"text"};
  static constexpr int STATE_CONNECT = 0, STATE_DISCONNECT = 1;
  FacebookConnectPopup() : CommonFBPopup("popup_bg_small", "label_facebook", "cross_blue") {}
  std::string name() const override { return NAME; }

  int state() const { return _state; }
  void state(int v);
  using BasePopup::data;
  void data(Params value) override;
  void hide() override;

 protected:
  void initializeContent() override;
  void addedToStageHandler() override;
  void onButtonClick() override;

 private:
  int _state = STATE_CONNECT;
  std::string _customText;
};

}  // namespace quorbel
