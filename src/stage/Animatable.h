#pragma once

namespace quorbel {

// The interface of everything that an AnimationClock moves. Classes that implement it also derive from
// Object.
class Animatable {
 public:
  virtual ~Animatable() = default;
  virtual void advanceTime(double seconds) = 0;
  virtual bool finished() const { return false; }  // if true, the clock drops the object
};

}  // namespace quorbel
