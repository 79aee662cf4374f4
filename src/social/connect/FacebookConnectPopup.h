#pragma once

#include "social/connect/CommonFBPopup.h"

namespace quorbel {

// Leads into the social network or, for who is logged in, out of it. It follows a login that ends while it is
// shown.
class FacebookConnectPopup : public CommonFBPopup {
 public:
  static constexpr const char* NAME = "FacebookConnectPopup";
  // Why it is opened: for this showing, in place of its own words.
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
