#pragma once

#include <array>
#include <vector>

#include "levels/level/Hollow.h"
#include "levels/level/LevelLayout.h"
#include "levels/level/RingBeams.h"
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
  static constexpr double HIDDEN = 0.38;  // so small it is behind the super champion
  static const char* easing(bool grows) { return grows ? "easeOut" : "easeIn"; }
  static double foot(const LevelLayout& layout);  // how far it reaches down, with its side
  void won(int places);          // from the first one on; the bulbs up to the next one light up in turn
  void pointLampsAt(int place);  // 6: the middle
  void lampsGoOut() { beams_->shine(*clock_, false); }
  void runs(bool v);  // along those that shine, while somebody looks
  void dark();        // at once
  Hollow& hollow(int place) { return *hollows_[std::size_t(place)]; }

 protected:
  void build() override;

 private:
  Point at(int place) const;
  void addGround();
  void addInlay();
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
  std::array<std::shared_ptr<Hollow>, 6> hollows_;
  std::shared_ptr<RingBeams> beams_;
};

}  // namespace quorbel
