#pragma once

#include <array>
#include <vector>

#include "levels/level/LevelLayout.h"
#include "stage/AnimationClock.h"
#include "stage/Sprite.h"
#include "stage/Tween.h"
#include "ui/Pictures.h"

namespace quorbel {

// The round stage around the middle of an opened level, its centre at the origin: six hollows, and between
// them a way of bulbs. It shines as far as the player has come.
class RingStage : public Sprite {
 public:
  RingStage(const LevelLayout& layout, ClockPtr clock) : layout_(layout), clock_(std::move(clock)) {}
  void won(int places);  // from the first one on; the bulbs up to the next one light up in turn
  void runs(bool v);     // along those that shine, while somebody looks
  void dark();           // at once

 protected:
  void build() override;

 private:
  void addWay(int place);
  void shine(double bulbs);
  void onFrame(double seconds);

  const LevelLayout& layout_;
  ClockPtr clock_;
  TweenPtr lighting_;
  double shining_ = 0, running_ = 0;  // bulbs; seconds
  bool runs_ = false;
  std::array<int, 7> reach_{};  // so many bulbs shine with so many places won
  std::vector<ImagePtr> lights_;
};

}  // namespace quorbel
