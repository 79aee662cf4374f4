#pragma once

#include "credits/gift/RewardIcon.h"
#include "credits/gift/RewardProgressBar.h"
#include "ui/GiftBox.h"
#include "ui/buttons/TextureButton.h"
#include "ui/motion/PopIn.h"
#include "ui/popups/FramedPopup.h"

namespace quorbel {

// Shows the gift of the day, which the player has been given already: the day's present opens, and the gift
// comes out.
class DailyRewardPopup : public FramedPopup {
 public:
  static constexpr const char* NAME = "DailyRewardPopup";
  static constexpr Param<DailyRewardPtr> VO{"vo"};
  DailyRewardPopup()
      : FramedPopup("dailyreward_popupTitle", BasicConstants::POPUP_BIG_SIZE, "popup_bg_large",
                    "dailyreward_cross") {}
  std::string name() const override { return NAME; }

  using FramedPopup::data;
  void data(Params value) override;
  void appear() override;
  void hide() override;

 protected:
  void fill(Column& content) override;

 private:
  void open();
  void unpack();
  void payOut();

  std::shared_ptr<RewardProgressBar> days_;
  std::shared_ptr<TextureButton> gift_;
  std::shared_ptr<GiftBox> present_;
  std::shared_ptr<RewardIcon> items_;
  std::shared_ptr<PopIn> unpacking_;
  std::shared_ptr<DelayedCall> opening_;
};

}  // namespace quorbel
