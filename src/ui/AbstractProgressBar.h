#pragma once

#include "stage/Sprite.h"

namespace quorbel {

// Base of progress bars: a progress from 0 to 1 that redraws at every change. Built by three steps.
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
