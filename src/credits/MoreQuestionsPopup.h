#pragma once

#include "device/Timer.h"
#include "shop/icons/CountBubble.h"
#include "ui/Ticker.h"
#include "ui/popups/CommonAdvancedPopup.h"

namespace quorbel {

// The frame of the popups for a gauge that holds too little: a seat that waits, how many credits there are,
// and the time to the next one.
class MoreQuestionsPopup : public CommonAdvancedPopup {
 public:
  MoreQuestionsPopup() : CommonAdvancedPopup("popup_bg_large", "label_plus_de_question", "cross_fiolet") {}
  void appear() override;
  void hide() override;

 protected:
  void fill(Column& content) override;

 private:
  void update();

  std::shared_ptr<CountBubble> credits_;
  std::shared_ptr<Ticker> ticker_;
  std::shared_ptr<Timer> seconds_;
};

}  // namespace quorbel
