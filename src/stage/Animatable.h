#pragma once

namespace quorbel {

// Whatever moves with the animation clock. An interface: the class that has it is an Object.
class Animatable {
 public:
  virtual ~Animatable() = default;
  virtual void advanceTime(double seconds) = 0;
  virtual bool finished() const { return false; }  // the clock lets go of it
};

}  // namespace quorbel
