#pragma once

#include "stage/Sprite.h"

namespace quorbel {

// What there is to win, on the studio's screen between the game's name and the button: a full token among
// question cards. It needs a high stage.
class TitlePrize : public Sprite {
 public:
  void layout(double top, double bottom);
  bool fits() const { return fits_; }

 protected:
  void build() override;

 private:
  bool fits_ = false;
};

}  // namespace quorbel
