#pragma once

#include "duels/SeatedPlayer.h"
#include "ui/popups/CommonMainPopup.h"

namespace quorbel {

// Asks the player whether he accepts the revenge of an attacker whom he has beaten.
class RevengePopup : public CommonMainPopup {
 public:
  static constexpr const char* NAME = "RevengePopup";
  static constexpr Param<std::string> OPPONENT_NAME{"name"};
  static constexpr Param<PlayerPtr> OPPONENT{"opponent"};  // who sits in the picture
  // Called once with the player's choice, one of the actions below, when the popup has gone.
  static constexpr Param<Callback<int>> CALLBACK{"callback"};
  static constexpr int ACTION_UNDEFINED = 0, ACTION_CLOSE = 1, ACTION_LAUNCH = 2;
  RevengePopup()
      : CommonMainPopup("popup_bg_large", "mpInGame_label_revanche", "cross_fiolet", "mpInGame_icon_revanche",
                        "rect_blue_medium", {BasicConstants::POPUP_BIG_SIZE.x, 780}) {}
  std::string name() const override { return NAME; }
  using BasePopup::data;
  void data(Params value) override;

 protected:
  void fill(Column& content) override;
  DisplayPtr icon() override;
  void tell(Column& content) override;
  void onButtonClick() override { leave(ACTION_LAUNCH); }
  void onCloseClick() override { leave(ACTION_CLOSE); }
  void onHideCompleteHandler() override;

 private:
  void leave(int action);

  std::shared_ptr<SeatedPlayer> seat_;
  TextFieldPtr story_;
  int action_ = ACTION_UNDEFINED;
  Callback<int> answer_;
};

}  // namespace quorbel
