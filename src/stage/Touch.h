#pragma once

#include <cstdint>
#include <memory>

#include "stage/Geometry.h"

namespace quorbel {

class DisplayObject;

enum class TouchPhase { Began, Moved, Ended };

// A finger on the stage. Its target is the object on which it came down, wherever the finger goes.
struct Touch {
  TouchPhase phase = TouchPhase::Began;
  Point global, previousGlobal;  // on the stage
  double time = 0, began = 0;    // seconds since the program started
  std::shared_ptr<DisplayObject> target;
  int finger = 0;
  // The touch ends although the finger wasn't lifted: another object has taken it, so nothing is pressed.
  bool isLost = false;

  // The finger in the space of an object; far away from everything if the touch is lost.
  Point in(const DisplayObject& space) const;
  bool isOn(const DisplayObject& object) const;  // whether the target is this object or something inside it
};

}  // namespace quorbel
