#pragma once

#include "core/StudioNote.h"

namespace quorbel {

// The mood in the studio. When there is something to celebrate, the lights flash and run faster; when
// something goes wrong, the hall falls dark.
class StudioMood {
 public:
  static constexpr double FASTEST = 7;  // the highest speed of the lights, in times their usual speed

  // Celebrates that another screen begins. If the hall is dark, it only becomes light again.
  void greet();
  void feel(const StudioNote& note);
  double advance(double seconds);  // returns how many seconds have passed for the lights

  bool isCalm() const { return race_ <= 0 && flash_ <= 0 && dusk_ == dark_; }
  double flash() const { return flash_; }  // how bright all bulbs shine at once, 0 to 1
  double dusk() const { return dusk_; }    // how dark everything but the lights is, 0 to 1

 private:
  double race_ = 0, flash_ = 0, dusk_ = 0;
  double dark_ = 0;  // what `dusk_` is moving to
};

}  // namespace quorbel
