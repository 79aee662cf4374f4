#pragma once

#include "levels/Level.h"
#include "levels/level/LevelRing.h"
#include "levels/level/LevelTouches.h"

namespace quorbel {

// Shows the player's progress on the icons of an opened level: on the champions in the ring, and on the
// question slots around the selected champion. Icons that aren't on the stage yet pop in.
class LevelIcons : public Object {
 public:
  static constexpr int SUPER = 6;        // index of the super champion
  static constexpr double DELAY = 0.15;  // seconds before icons pop in
  // Names for what pops in: the champions, or the question slots.
  static constexpr const char *RING = "showChampionIcons", *SLOTS = "showQuestionIcons";

  LevelIcons(std::shared_ptr<LevelRing> ring, std::shared_ptr<LevelTouches> touches, ClockPtr clock)
      : ring_(std::move(ring)), touches_(std::move(touches)), clock_(std::move(clock)) {}
  void level(int position, LevelPtr level);
  void takeFaces();  // called before the level opens
  void releaseFaces();

  // `inRing` is false while a champion is selected: then no icon pops in. With `beforeUnlock` the champion
  // who was unlocked last still looks locked.
  void showChampionIcons(bool inRing, bool beforeUnlock);
  // Returns the champion who is unlocked but still looks locked, if there is one.
  std::shared_ptr<MapAvatarIcon> toUnlock() const;

  void showQuestionIcons(int champion, double delay = DELAY);
  void putQuestionIcons(int champion);  // the same without popping in
  void lightSlots(int champion);        // lights the stage's bulbs as far as the champion's slots are won
  void showMissionButton(int champion);

 private:
  std::shared_ptr<LevelRing> ring_;
  std::shared_ptr<LevelTouches> touches_;
  ClockPtr clock_;
  int position_ = -1;
  LevelPtr level_;
};

}  // namespace quorbel
