#pragma once

#include <string>

#include "stage/AnimationClock.h"
#include "stage/Sprite.h"
#include "ui/Pictures.h"
#include "ui/layout/Parts.h"

namespace quorbel {

// A wrong answer that was typed, on the red board of its field: it is struck out, and drops out from behind
// the field when the right one stands there. From then on both hang one below the other, like two proposals,
// and nobody takes the right one for his own. Its place is inside the field.
class StruckAnswer : public Sprite {
 public:
  // In a field of that size. With nothing typed, the board says why, and nothing is struck out.
  void strikeOut(const std::string& typed, const std::string& ifNothing, double width, double height);
  void comeOff();
  void leave();
  double hangs() const;                                // how far below its field, once it came off
  Rectangle ownBounds() const override { return {}; }  // it takes no room

 protected:
  void build() override;

 private:
  void show(double seconds);  // since it came off
  void animate(double seconds, double delay, std::function<void(double)> step);

  NineImagePtr board_;
  TextFieldPtr text_;
  ImagePtr line_;
  double width_ = 0, height_ = 0;  // of the field
};

}  // namespace quorbel
