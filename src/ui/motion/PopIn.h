#pragma once

#include <functional>
#include <vector>

#include "stage/Tween.h"

namespace quorbel {

// The parts of a screen that stay hidden until the screen has come, and then pop in one after another. Parts
// that are invisible at that moment are left out. A heavy part falls onto its place instead. A hero comes
// with the screen and leaps when it is his turn.
class PopIn : public Object {
 public:
  void add(const DisplayPtr& part) { parts_.push_back({part, POPS}); }
  void addHero(const DisplayPtr& part) { parts_.push_back({part, LEAPS}); }
  void addJumper(const DisplayPtr& part) { parts_.push_back({part, JUMPS}); }  // a hero who lands on his feet
  void addHeavy(const DisplayPtr& part, Callback<> landed = {}) {
    parts_.push_back({part, FALLS, std::move(landed)});
  }
  void hold();   // hides all but heroes; the parts can still be moved
  void start();  // each grows about its middle
  void leap();   // all of them leap, once they are there

 private:
  enum Motion { POPS, LEAPS, JUMPS, FALLS };
  struct Part {
    DisplayPtr part;
    Motion motion;
    Callback<> landed;
  };
  void run(const std::function<TweenPtr(const Part&)>& motion);
  void finish();

  std::vector<Part> parts_;
  std::vector<TweenPtr> pops_;
};

}  // namespace quorbel
