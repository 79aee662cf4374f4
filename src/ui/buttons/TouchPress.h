#pragma once

#include "stage/DisplayObject.h"

namespace quorbel {

// Tells a tap on a target from a drag. A finger that moves far up or down lets go of the target, and only a
// finger that is lifted inside the target has tapped it.
class TouchPress : public Object {
 public:
  TouchPress(Callback<> pressed, Callback<> released)
      : pressed_(std::move(pressed)), released_(std::move(released)) {}

  void listenTo(DisplayObject* target);  // replaces the last target; null: there is none
  void down(bool v);
  bool down() const { return down_; }
  bool takeTap() { return std::exchange(tapped_, false); }  // whether there was a tap since the last call
  bool enabled = true;

 private:
  void onTouch(const Touch& touch);

  Callback<> pressed_, released_;
  std::weak_ptr<DisplayObject> target_;
  double startY_ = 0;
  bool down_ = false, tapped_ = false;
};

}  // namespace quorbel
