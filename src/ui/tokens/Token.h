#pragma once

#include "stage/AnimationClock.h"
#include "ui/tokens/TokenParts.h"

namespace quorbel {

// The large token in a question's slot. The colours of its disc tell which answers it allows, its star is of
// bronze, silver or gold, and the ring around it has a green part for each point. Its centre is at the
// origin.
class Token : public Sprite {
 public:
  static constexpr int STEPS_COUNT = 5;

  // New points fan out clockwise after `delay` seconds. The disc changes at once.
  void setPoints(int value, double delay = 0, bool withAnimation = true);
  int points() const { return points_; }
  void reset();
  Rectangle getTokenBounds() const;  // those of the disc, without the ring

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
