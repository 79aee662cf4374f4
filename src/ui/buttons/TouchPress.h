#pragma once

#include "stage/DisplayObject.h"

namespace quorbel {

// Tells presses from drags: a finger that moves far up or down lets go of the target, and only one lifted
// inside it counts as a tap.
class TouchPress : public Object {
 public:
  TouchPress(Callback<> pressed, Callback<> released)
      : pressed_(std::move(pressed)), released_(std::move(released)) {}

  void listenTo(DisplayObject* target);  // instead of the one before; none: to nobody
  void down(bool v);
  bool down() const { return down_; }
  bool takeTap() { return std::exchange(tapped_, false); }  // since it was last asked
  bool enabled = true;

 private:
  void onTouch(const Touch& touch);

  Callback<> pressed_, released_;
  std::weak_ptr<DisplayObject> target_;
  double startY_ = 0;
  bool down_ = false, tapped_ = false;
};

}  // namespace quorbel
