#pragma once

#include <optional>

#include "stage/Animatable.h"
#include "stage/DisplayObject.h"

namespace quorbel {

// Lets players close a popup while it is still coming in, as soon as they recognise it. Until it stands
// still, its dim layer takes all touches. This object keeps the last one and, if it was on the cross, then
// taps the cross. It taps no other button: the player has to see first what he buys or begins. Runs on the
// stage's clock.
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
