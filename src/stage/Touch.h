#pragma once

#include <cstdint>
#include <memory>

#include "stage/Geometry.h"

namespace quorbel {

class DisplayObject;

enum class TouchPhase { Began, Moved, Ended };

// One finger. It belongs to the object it began on until it ends, wherever it goes.
struct Touch {
  TouchPhase phase = TouchPhase::Began;
  Point global, previousGlobal;  // on the stage
  double time = 0, began = 0;    // seconds since the program started
  std::shared_ptr<DisplayObject> target;
  int finger = 0;
  bool isLost = false;  // it ends, but the finger wasn't lifted: it is on nothing, and presses nothing

  Point in(const DisplayObject& space) const;    // far away from everything once it is lost
  bool isOn(const DisplayObject& object) const;  // on the object or something inside it
};

}  // namespace quorbel
