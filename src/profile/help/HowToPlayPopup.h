#pragma once

#include "core/MainPopups.h"
#include "ui/popups/CommonMultiPagesPopup.h"

namespace quorbel {

// Explains the game on ten pages, or on five if there is no server for duels between players. The pages are
// made anew each time the popup is shown.
class HowToPlayPopup : public CommonMultiPagesPopup {
 public:
  static constexpr const char* NAME = MainPopups::HOW_TO_PLAY;
  HowToPlayPopup() : CommonMultiPagesPopup("popup_bg_large", "label_comment_jouer", "cross_fiolet") {}
  std::string name() const override { return NAME; }
  using BasePopup::data;
  void data(Params value) override;
  void appear() override;

 protected:
  void prepareComponents() override;
  void onHideCompleteHandler() override;

 private:
  void fillPage(int index);

  Callback<> closeCallback_;
};

}  // namespace quorbel
