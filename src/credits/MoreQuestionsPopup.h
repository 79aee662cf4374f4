#pragma once

#include "device/Timer.h"
#include "ui/Ticker.h"
#include "ui/popups/CommonAdvancedPopup.h"

namespace quorbel {

// The frame of the popups for an empty gauge: a seat that waits, and the time to the next credit.
class MoreQuestionsPopup : public CommonAdvancedPopup {
 public:
  MoreQuestionsPopup() : CommonAdvancedPopup("popup_bg_large", "label_plus_de_question", "cross_fiolet") {}
  void appear() override;
  void hide() override;

 protected:
  void fill(Column& content) override;

 private:
  void updateCountdown();

  std::shared_ptr<Ticker> ticker_;
  std::shared_ptr<Timer> seconds_;
};

}  // namespace quorbel
