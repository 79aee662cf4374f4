#pragma once

#include "core/Core.h"
#include "ui/buttons/CustomButton.h"

namespace quorbel {

// The way to the duels against other players: a button in a corner of the map. It is grey until the tutorial
// is complete; the first tap explains the mode. A game without a server hasn't got it.
class DuelMode : public Core {
 public:
  const std::shared_ptr<CustomButton>& button() const { return button_; }
  void show();  // it pops up, unless it is there already
  void hide() { button_->visible(false); }
  void choose(bool byTouch);  // against whom

 protected:
  void build() override;

 private:
  void onClick();
  void onTutorialComplete();
  void explain(bool thenChoose);
  void updateColor();

  std::shared_ptr<CustomButton> button_;
  bool explained_ = false;
};

}  // namespace quorbel
