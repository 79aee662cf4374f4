#pragma once

#include "stage/AnimationClock.h"
#include "ui/tokens/TokenParts.h"

namespace quorbel {

// The token of a question slot, its centre at the origin: the disc tells which answers it allows, its star
// is of the best one's metal, the ring has a green part for each of its points.
class Token : public Sprite {
 public:
  static constexpr int STEPS_COUNT = 5;

  // New points fan out clockwise, after the delay in seconds. The disc changes at once.
  void setPoints(int value, double delay = 0, bool withAnimation = true);
  int points() const { return points_; }
  void reset();                      // no points
  Rectangle getTokenBounds() const;  // of the disc

 protected:
  void build() override;

 private:
  void showSteps(bool withAnimation);
  void turnIn(int index, double seconds);

  int points_ = 0, previous_ = 0;
  ImagePtr steps_[STEPS_COUNT];
  std::shared_ptr<TokenParts> disc_;
  ImagePtr star_;
  std::shared_ptr<DelayedCall> change_;
};

}  // namespace quorbel
