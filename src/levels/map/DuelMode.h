#pragma once

#include "core/Core.h"
#include "ui/buttons/CustomButton.h"

namespace quorbel {

// The button in a corner of the map that leads to duels against other players. It is grey until the tutorial
// is complete; the first tap explains the mode. Without a server there is no button.
class DuelMode : public Core {
 public:
  const std::shared_ptr<CustomButton>& button() const { return button_; }
  void show();  // the button pops up, unless it is there already
  void hide() { button_->visible(false); }
  // Asks the player against whom he wants to play. Until the tutorial is complete it only tells him, after a
  // touch, that he can't yet.
  void choose(bool byTouch);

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
