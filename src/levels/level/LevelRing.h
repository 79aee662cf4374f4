#pragma once

#include <array>
#include <vector>

#include "duels/missions/MissionButton.h"
#include "levels/MapQuestionIcon.h"
#include "levels/background/BackgroundChampion.h"
#include "levels/level/LevelLayout.h"
#include "levels/level/MapAvatarIcon.h"
#include "levels/level/RingCarpet.h"
#include "levels/level/RingScenery.h"
#include "levels/level/RingStage.h"
#include "ui/motion/AnimationPool.h"

namespace quorbel {

// What is seen of an opened level: the wallpaper, the super champion in the ring of his six champions, and
// the slots or the mission around the selected champion. It shows and moves them; MapChampion decides when.
class LevelRing : public Sprite {
 public:
  explicit LevelRing(ClockPtr clock);  // the clock that moves everything in it

  const LevelLayout layout;
  std::shared_ptr<BackgroundChampion> background;
  std::shared_ptr<MapAvatarIcon> superChampion;  // this and the other icons are null before makeIcons()
  std::array<std::shared_ptr<MapAvatarIcon>, 6> champions;
  std::array<std::shared_ptr<MapQuestionIcon>, 6> slots;
  std::shared_ptr<MissionButton> guard;
  void makeIcons();

  // To let icons pop in one after another, call arm(), queue() for each of them, and popIn(). They appear
  // right above `ground`, so that none of them hides the icons that are there already while it swells.
  static bool isShown(const DisplayObject& icon);
  void arm(const std::string& name, const DisplayObject& ground);
  void queue(const std::shared_ptr<BaseButton>& icon, Point place);
  bool popIn(double delay);  // false: nothing was queued
  AnimationPool& appearing() { return *appearing_; }
  // Shows the icon at once.
  void put(const std::shared_ptr<BaseButton>& icon, Point place, double scale);

  // Lets the lit round stage grow out from behind the super champion, or shrink back.
  void light(bool on, double seconds = 0.4);
  // Lights the bulbs from the first place up to the one after those won. With `duelWaits`, when the duel
  // against the champion in the middle can be played, a light runs along them.
  void won(int places, bool duelWaits);
  // won() points them at the place to play next.
  void pointLampsAt(int place) { lights_->pointLampsAt(place); }
  // Leaves only the mission to play: hides the places around the champion and puts out the bulbs.
  void awaitGuard();
  // Sets what the six places show. That of the champion `onHisWay`, who is moving back to it, stays empty.
  void hollows(Hollow::Shows what, double seconds = 0, int onHisWay = -1);
  void hideAway(const std::vector<std::shared_ptr<BaseButton>>& icons);  // the icons shrink and vanish
  // The icon swells, falls back and lets stars fly.
  void strike(const std::shared_ptr<BaseButton>& icon);
  static void remove(const DisplayPtr& icon);
  void removeIcons();  // removes all icons at once

  void zoomIn(int champion, double seconds, Callback<> done);
  // Moves `champion` back to his place in the ring; with -1 no champion moves.
  void zoomOut(int champion, double seconds, Callback<> done);
  void unzoom();  // ends the zoom at once

 protected:
  void build() override;

 private:
  void showSuperChampion(bool shown, double seconds);
  std::shared_ptr<Tween> move(DisplayObject& object, Point to, double scale, double seconds);

  ClockPtr clock_;
  SpritePtr orbit_;  // the round stage, its carpet and scenery, below all icons
  std::shared_ptr<RingCarpet> carpet_;
  std::shared_ptr<RingScenery> scenery_;
  std::shared_ptr<RingStage> lights_;
  bool lit_ = false;
  std::shared_ptr<AnimationPool> appearing_;
  const DisplayObject* ground_ = nullptr;
};

}  // namespace quorbel
