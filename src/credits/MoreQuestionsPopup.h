#pragma once

#include "device/Timer.h"
#include "ui/Ticker.h"
#include "ui/popups/CommonAdvancedPopup.h"

namespace quorbel {

// The frame of the popups for an empty gauge: a seat that waits, and the time to the next credit.
class MoreQuestionsPopup : public CommonAdvancedPopup {
 public:
  explicit MoreQuestionsPopup(std::string captionFont)
      : CommonAdvancedPopup("popup_bg_large", "label_plus_de_question", "cross_fiolet"),
        captionFont_(std::move(captionFont)) {}
  void appear() override;
  void hide() override;

 protected:
  void prepareComponents() override;
  void addChildren() override;
  void layout() override;
  double roomTop() const;  // below the countdown
  double roomBottom() const;

 private:
  void updateCountdown();

  std::string captionFont_;
  TextFieldPtr caption_;
  std::shared_ptr<Ticker> ticker_;
  std::shared_ptr<Timer> seconds_;
};

}  // namespace quorbel
