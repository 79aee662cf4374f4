#pragma once

#include <array>

#include "stage/Sprite.h"
#include "ui/Pictures.h"

namespace quorbel {

// Lamps at both sides of the countdown: they go out one after another, from the outside towards the number.
class ClockLamps : public Sprite {
 public:
  void left(int seconds);  // all lamps are lit for the highest number since restart()
  void restart() { whole_ = 0; }
  void updateTextures();  // takes the pictures of the present game

 protected:
  void build() override;

 private:
  static constexpr int COLUMNS = 5, ROWS = 2, COUNT = 2 * COLUMNS * ROWS;
  std::array<ImagePtr, 2> boards_;
  std::array<ImagePtr, COUNT> lamps_;  // the last ones to go out come first
  int whole_ = 0;
};

}  // namespace quorbel
