#pragma once

#include "stage/Sprite.h"

namespace quorbel {

// The base of progress bars. It redraws the bar at every change of the progress, which goes from 0 to 1. A
// subclass builds its parts in the three steps that build() calls.
class AbstractProgressBar : public Sprite {
 public:
  double progress() const { return progress_; }
  void progress(double v) {
    progress_ = v;
    update();
  }

 protected:
  void build() override {
    prepareComponents();
    addChildren();
    layout();
  }
  virtual void prepareComponents() {}
  virtual void addChildren() {}
  virtual void layout() {}
  virtual void update() {}

 private:
  double progress_ = 0;
};

}  // namespace quorbel
