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

// What a level's page zooms into: its wallpaper, the super champion in the ring of his six champions, and the
// slots or the mission around the one selected. It moves and shows, and decides nothing.
class LevelRing : public Sprite {
 public:
  explicit LevelRing(ClockPtr clock);  // that its motion runs on

  const LevelLayout layout;
  std::shared_ptr<BackgroundChampion> background;
  std::shared_ptr<MapAvatarIcon> superChampion;  // the icons are there once the level was opened
  std::array<std::shared_ptr<MapAvatarIcon>, 6> champions;
  std::array<std::shared_ptr<MapQuestionIcon>, 6> slots;
  std::shared_ptr<MissionButton> guard;
  void makeIcons();

  // Icons pop in one after another: arm(), then each of them, then popIn(). They come in right above
  // `ground`: while one swells it doesn't hide those that are there.
  static bool isShown(const DisplayObject& icon);
  void arm(const std::string& name, const DisplayObject& ground);
  void queue(const std::shared_ptr<BaseButton>& icon, Point place);
  bool popIn(double delay);  // false: nothing was queued
  AnimationPool& appearing() { return *appearing_; }
  void put(const std::shared_ptr<BaseButton>& icon, Point place, double scale);  // at once

  void light(bool on, double seconds = 0.4);  // the stage
  // So many of those around the middle are won, from the first one on; the duel with the middle may wait.
  void won(int places, bool duelWaits);
  void pointLampsAt(int place) { lights_->pointLampsAt(place); }  // won() turns them to the next one
  void awaitGuard();  // there is nothing to play but the mission: no other places, no way between them
  // In the places around the middle; one champion may be on his way to his own.
  void hollows(Hollow::Shows what, double seconds = 0, int onHisWay = -1);
  void hideAway(const std::vector<std::shared_ptr<BaseButton>>& icons);  // they shrink and leave
  void strike(const std::shared_ptr<BaseButton>& icon);  // up towards the player and down, so that stars fly
  static void remove(const DisplayPtr& icon);
  void removeIcons();  // all at once

  void zoomIn(int champion, double seconds, Callback<> done);
  void zoomOut(int champion, double seconds, Callback<> done);  // -1: nobody to take back to his place
  void unzoom();                                                // at once

 protected:
  void build() override;

 private:
  void showSuperChampion(bool shown, double seconds);
  std::shared_ptr<Tween> move(DisplayObject& object, Point to, double scale, double seconds);

  ClockPtr clock_;
  SpritePtr orbit_;  // on the ground, below the icons around the middle
  std::shared_ptr<RingCarpet> carpet_;
  std::shared_ptr<RingScenery> scenery_;
  std::shared_ptr<RingStage> lights_;
  bool lit_ = false;
  std::shared_ptr<AnimationPool> appearing_;
  const DisplayObject* ground_ = nullptr;
};

}  // namespace quorbel
