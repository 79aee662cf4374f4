#pragma once

#include "levels/Level.h"
#include "levels/level/LevelRing.h"
#include "levels/level/LevelTouches.h"

namespace quorbel {

// Gives the icons of an opened level the look that the player's progress asks for: the champions in the ring,
// the slots around the one selected. Whoever isn't there yet pops in, the others only change.
class LevelIcons : public Object {
 public:
  static constexpr int SUPER = 6;        // comes after the six champions
  static constexpr double DELAY = 0.15;  // seconds, before they pop in
  static constexpr const char *RING = "showChampionIcons", *SLOTS = "showQuestionIcons";  // what pops in

  LevelIcons(std::shared_ptr<LevelRing> ring, std::shared_ptr<LevelTouches> touches, ClockPtr clock)
      : ring_(std::move(ring)), touches_(std::move(touches)), clock_(std::move(clock)) {}
  void level(int position, LevelPtr level);
  void takeFaces();  // before the level opens
  void releaseFaces();

  // Not in the ring, with a champion selected, nobody pops in. With `beforeUnlock` the champion who was
  // opened last still looks locked.
  void showChampionIcons(bool inRing, bool beforeUnlock);
  std::shared_ptr<MapAvatarIcon> toUnlock() const;  // the champion who still looks locked, if any

  void showQuestionIcons(int champion, double delay = DELAY);
  void putQuestionIcons(int champion);  // at once
  void lightSlots(int champion);        // the bulbs of the stage, as far as his slots are won
  void showMissionButton(int champion);

 private:
  std::shared_ptr<LevelRing> ring_;
  std::shared_ptr<LevelTouches> touches_;
  ClockPtr clock_;
  int position_ = -1;
  LevelPtr level_;
};

}  // namespace quorbel
