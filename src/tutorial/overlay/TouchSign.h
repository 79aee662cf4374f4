#pragma once

#include "stage/Sprite.h"
#include "ui/Pictures.h"

namespace quorbel {

// A hand that taps on a golden disc in the corner of the guide's speech bubble. It tells the player that a
// touch anywhere leads on. It appears when he has had time to read, and taps twice every now and then.
class TouchSign : public Sprite {
 public:
  void invite(bool wanted);  // starts it anew, or hides it
  Rectangle ownBounds() const override { return {}; }

 protected:
  void build() override;

 private:
  void onFrame(double seconds);

  ImagePtr ring_, disc_, hand_;
  double waited_ = 0;  // seconds
};

}  // namespace quorbel
