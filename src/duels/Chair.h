#pragma once

#include "stage/Sprite.h"
#include "ui/Pictures.h"

namespace quorbel {

// The champion's seat.
class Chair : public Sprite {
 public:
  static constexpr int STATE_SILVER = 0, STATE_GOLD = 1;
  static constexpr double WIDTH = 740, HEIGHT = 560;
  static constexpr Point FIGURE{222, -190};  // the upper left corner of the figure that sits in it
  static constexpr double FIGURE_SCALE = 1.3;
  explicit Chair(bool showShadow = false) : showShadow_(showShadow) {}
  int state() const { return state_; }
  void state(int v);

 protected:
  void build() override;

 private:
  bool showShadow_;
  int state_ = STATE_SILVER;
  ImagePtr seat_, shadow_;
};

}  // namespace quorbel
