#pragma once

#include <array>

#include "stage/Quad.h"
#include "stage/Sprite.h"

namespace quorbel {

// What there is to win, between the game's name, from which it hangs on ropes, and the button: a full token
// among question cards. It needs a high stage.
class TitlePrize : public Sprite {
 public:
  void layout(double top, double bottom);
  bool fits() const { return fits_; }

 protected:
  void build() override;

 private:
  bool fits_ = false;
  std::array<std::shared_ptr<Quad>, 5> ropes_;  // one for each part
};

}  // namespace quorbel
