#pragma once

#include <array>

#include "stage/Quad.h"
#include "stage/Sprite.h"

namespace quorbel {

// What there is to win: a full token among question cards. It hangs on ropes from the title, above the login
// button. fits() tells whether the stage is high enough for it.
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
