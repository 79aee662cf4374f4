#pragma once

#include "core/StudioNote.h"

namespace quorbel {

// How the studio's lights stand at the moment: they leap up and race for joy, or the hall falls dark.
class StudioMood {
 public:
  static constexpr double FASTEST = 7;  // times as fast as at rest run the lights

  void greet();  // another scene begins
  void feel(const StudioNote& note);
  double advance(double seconds);  // answers how long the lights have run meanwhile

  bool isCalm() const { return race_ <= 0 && flash_ <= 0 && dusk_ == dark_; }
  double flash() const { return flash_; }  // of all bulbs at once, 0 to 1
  double dusk() const { return dusk_; }    // over everything but the lights, 0 to 1

 private:
  double race_ = 0, flash_ = 0, dusk_ = 0;
  double dark_ = 0;  // where the dusk is going
};

}  // namespace quorbel
