#pragma once

#include <optional>

#include "stage/Animatable.h"
#include "stage/DisplayObject.h"

namespace quorbel {

// While a popup's content comes in, its dim layer takes all touches. On the stage's clock, this one keeps the
// last of them and repeats it once the content stands, if a button is there: a cross can be tapped as soon as
// it is recognised, but an announcement that any touch sends away stays until it has been seen.
class EarlyTap : public Object, public Animatable {
 public:
  EarlyTap(DisplayPtr dim, DisplayPtr content) : dim_(std::move(dim)), content_(std::move(content)) {}
  void advanceTime(double seconds) override;
  bool finished() const override { return done_; }

 private:
  void build() override;
  void onTouch(const Touch& touch);

  DisplayPtr dim_, content_;
  std::optional<Point> at_;
  double passed_ = 0;
  bool done_ = false;
};

}  // namespace quorbel
