#pragma once

#include "device/Timer.h"
#include "shop/icons/CountBubble.h"
#include "ui/Ticker.h"
#include "ui/popups/CommonAdvancedPopup.h"

namespace quorbel {

// Base of the popups for a player who hasn't enough credits. It shows an armchair, how many credits he has,
// and the time until the next one.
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
