#pragma once

#include "ui/popups/FramedPopup.h"
#include "ui/popups/Showcase.h"

namespace quorbel {

// Asks how the player likes the game. Four or five stars lead to the store and are remembered, so that nobody
// is asked again; the other answers leave no trace.
class RatePopup : public FramedPopup {
 public:
  static constexpr const char* NAME = "RatingPopup";
  RatePopup() : FramedPopup("label_rating") {}
  std::string name() const override { return NAME; }

 protected:
  void fill(Column& content) override;

 private:
  void onFiveStars();
};

}  // namespace quorbel
