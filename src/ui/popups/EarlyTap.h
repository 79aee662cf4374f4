#pragma once

#include <optional>

#include "stage/Animatable.h"
#include "stage/DisplayObject.h"

namespace quorbel {

// While a popup comes in, its dim layer takes all touches. This keeps the last one and, if it was on the
// cross, repeats it once the popup stands: players close what they know as soon as they recognise it. Other
// buttons don't get it: what they buy or begin has to be seen first. Runs on the stage's clock.
class EarlyTap : public Object, public Animatable {
 public:
  EarlyTap(DisplayPtr dim, DisplayPtr content, DisplayPtr cross)
      : dim_(std::move(dim)), content_(std::move(content)), cross_(std::move(cross)) {}
  void advanceTime(double seconds) override;
  bool finished() const override { return done_; }

 private:
  void build() override;
  void onTouch(const Touch& touch);

  DisplayPtr dim_, content_, cross_;
  std::optional<Point> at_;
  double passed_ = 0;
  bool done_ = false;
};

}  // namespace quorbel
