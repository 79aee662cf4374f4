#pragma once

#include <functional>
#include <vector>

#include "stage/Tween.h"

namespace quorbel {

// The parts of a screen that are held back until it has come and then pop in, one after another. Those that
// are invisible by then are left out. What has weight falls onto its place instead. A hero comes with the
// screen and leaps for a moment.
class PopIn : public Object {
 public:
  void add(const DisplayPtr& part) { parts_.push_back({part, POPS}); }
  void addHero(const DisplayPtr& part) { parts_.push_back({part, LEAPS}); }
  void addJumper(const DisplayPtr& part) { parts_.push_back({part, JUMPS}); }  // a hero who lands on his feet
  void addHeavy(const DisplayPtr& part, Callback<> landed = {}) {
    parts_.push_back({part, FALLS, std::move(landed)});
  }
  void hold();   // out of sight; they may be placed anew now
  void start();  // each grows about its middle
  void leap();   // all of them, once they are there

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
