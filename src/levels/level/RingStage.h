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

// The round stage in the middle of an opened level, its centre at the origin: six places, and between them a
// way of bulbs. The bulbs are lit as far as the player has come.
class RingStage : public Sprite {
 public:
  RingStage(const LevelLayout& layout, ClockPtr clock) : layout_(layout), clock_(std::move(clock)) {}
  static constexpr double HIDDEN = 0.38;  // at this scale it is hidden behind the super champion
  static const char* easing(bool grows) { return grows ? "easeOut" : "easeIn"; }
  static double foot(const LevelLayout& layout);  // how far it reaches below its centre
  // Lights the bulbs one after another, from the first place up to the one after those won.
  void won(int places);
  void pointLampsAt(int place);  // 6: the middle
  void lampsGoOut() { beams_->shine(*clock_, false); }
  void runs(bool v);  // lets a light run along the bulbs that are lit
  void dark();        // puts out all bulbs at once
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
  double shining_ = 0, running_ = 0;  // how many bulbs are lit; for how many seconds the light has run
  bool runs_ = false;
  std::array<int, 7> reach_{};  // how many bulbs are lit, for each number of places won
  std::vector<ImagePtr> lights_;
  std::array<std::shared_ptr<Hollow>, 6> hollows_;
  std::shared_ptr<RingBeams> beams_;
};

}  // namespace quorbel
