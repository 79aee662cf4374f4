#pragma once

#include <vector>

#include "stage/Tween.h"

namespace quorbel {

// The parts of a screen that are held back until it has come and then pop in, one after another. Those that
// are invisible by then are left out. They can go in the same way.
class PopIn : public Object {
 public:
  void add(const DisplayPtr& part) { parts_.push_back(part); }
  void hold();   // out of sight; they may be placed anew now
  void start();  // each grows about its middle
  void leave();  // and shrinks again

 private:
  void run(double from, double to, const char* easing);
  void finish();

  std::vector<DisplayPtr> parts_;
  std::vector<TweenPtr> pops_;
};

}  // namespace quorbel
