#pragma once

#include <optional>

#include "stage/Animatable.h"
#include "stage/DisplayObject.h"

namespace quorbel {

// While a popup's content comes in, its dim layer takes all touches. On the stage's clock, this one keeps the
// last of them and repeats it once the content stands, if it was on the cross: that can be tapped as soon as
// it is recognised. What buys or begins something has to be seen first.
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
