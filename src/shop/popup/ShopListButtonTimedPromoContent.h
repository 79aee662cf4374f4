#pragma once

#include "shop/popup/ShopListButtonPromoContent.h"
#include "shop/promo/TimedPromoController.h"
#include "ui/SimpleTextView.h"

namespace quorbel {

// The row of the timed promotion: a deal with the time that is left to take it.
class ShopListButtonTimedPromoContent : public ShopListButtonPromoContent {
 public:
  ShopListButtonTimedPromoContent(ShopRow row, double height)
      : ShopListButtonPromoContent(std::move(row), height, "shop_button_promo_pink") {}

 protected:
  void addTexts() override {
    ShopListButtonPromoContent::addTexts();
    time_ = make<SimpleTextView>(textureNamed("shop_timer_bg_pink_medium"), "", styles::BUTTON.font, 25,
                                 BasicConstants::COLOR_WHITE);
    time_->place(33, 6);  // on the frame, above the product
    addChild(time_);
    showTime();
    TimersPool::inst().getTimer(1).add({this, &ShopListButtonTimedPromoContent::showTime});
  }

 private:
  void showTime() { time_->text(TimedPromoController::countdown().getTimerAsString()); }

  std::shared_ptr<SimpleTextView> time_;
};

}  // namespace quorbel
