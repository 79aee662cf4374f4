#pragma once

#include "ui/buttons/RateFiveStarsButton.h"
#include "ui/popups/CommonMainPopup.h"

namespace quorbel {

// Asks how the player likes the game. Four or five stars lead to the store and are remembered, so that nobody
// is asked again; the other answers leave no trace.
class RatePopup : public CommonMainPopup {
 public:
  static constexpr const char *NAME = "RatingPopup", *STORE = "so_rate", *KEY = "so_rate";
  RatePopup();
  std::string name() const override { return NAME; }

 protected:
  void prepareComponents() override;
  void addChildren() override;
  void layout() override;
  void onButtonClick() override { hide(); }

 private:
  void onFiveStars();

  std::shared_ptr<Button> _threeStarsBtn, _fiveStarsBtn;
};

}  // namespace quorbel
