#pragma once

#include <algorithm>
#include <vector>

#include "stage/Tween.h"

namespace quorbel {

// The parts of a screen that are held back until it has come and then pop in, one after another. Those that
// are invisible by then are left out. A hero comes with the screen and leaps for a moment instead; so does a
// title, which lands with all its weight.
class PopIn : public Object {
 public:
  void add(const DisplayPtr& part) { parts_.push_back(part); }
  void addHero(const DisplayPtr& part) {
    add(part);
    heroes_.push_back(part);
  }
  void addJumper(const DisplayPtr& part) {  // a hero who lands on his feet
    addHero(part);
    jumper_ = part;
  }
  void addTitle(const DisplayPtr& part, Callback<> landed = {}) {
    addHero(part);
    title_ = part;
    landed_ = std::move(landed);
  }
  void hold();   // out of sight; they may be placed anew now
  void start();  // each grows about its middle
  void leap();   // all of them, once they are there

 private:
  void run(const std::function<TweenPtr(const DisplayPtr&)>& motion);
  void finish();
  bool isHero(const DisplayPtr& part) const { return std::ranges::find(heroes_, part) != heroes_.end(); }

  std::vector<DisplayPtr> parts_, heroes_;
  DisplayPtr title_, jumper_;
  Callback<> landed_;
  std::vector<TweenPtr> pops_;
};

}  // namespace quorbel
