#pragma once

#include "duels/SeatedPlayer.h"
#include "ui/popups/CommonMainPopup.h"

namespace quorbel {

// Somebody whom the player has beaten wants the seat back.
class RevengePopup : public CommonMainPopup {
 public:
  static constexpr const char* NAME = "RevengePopup";
  static constexpr Param<std::string> OPPONENT_NAME{"name"};
  static constexpr Param<PlayerPtr> OPPONENT{"opponent"};      // who sits in the picture
  static constexpr Param<Callback<int>> CALLBACK{"callback"};  // called once with the action when it has gone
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
