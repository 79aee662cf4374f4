#pragma once

#include "levels/level/Padlock.h"
#include "levels/level/SeatedChampion.h"
#include "player/avatar/Eyelids.h"
#include "stage/Quad.h"
#include "stage/Tween.h"

namespace quorbel {

// A level in the corridor: its super champion on his chair. Closed, he is a black shape against the light,
// behind a padlock. When the level opens he leaves the chair and becomes the medallion in the stage's middle.
class LevelSeat : public Sprite {
 public:
  explicit LevelSeat(double medallion) : medallion_(medallion) {}  // its scale
  static Point face();                                             // of the champion on his chair
  void show(const std::string& avatarStr, bool canLoadAvatars);
  void setEnabled(bool enabled);
  void unlock(AnimationClock& clock);  // the lock falls, the light comes on
  void rattle(AnimationClock& clock) { lock_->rattle(clock); }
  bool unlocks(const AnimationClock& clock) const { return clock.contains(lightComes_.get()); }
  void beckon(AnimationClock& clock);           // he hops some times, until he is touched
  void hold(AnimationClock& clock, bool held);  // it gives way under a finger

  void won(bool v);                   // a rosette hangs on the frame
  void award(AnimationClock& clock);  // it comes, so that stars fly

  void stand(bool away);  // at once
  void leave(AnimationClock& clock, double delay, double seconds);
  void showChampion(AnimationClock& clock, bool shown, double delay);      // or only his medallion
  TweenPtr comeBack(AnimationClock& clock, double delay, double seconds);  // ends with the chair's way

 protected:
  void build() override;

 private:
  void live(double seconds);
  void updateTexture(const TexturePtr& texture, const std::string& avatarStr);
  double championScale(bool away) const;
  TweenPtr go(AnimationClock& clock, bool away, double seconds);
  void frameChair();
  TweenPtr moveChair(AnimationClock& clock, double to, double seconds, const char* easing);

  double medallion_;
  std::string avatarStr_;
  TexturePtr texture_;
  std::shared_ptr<Eyelids> eyelids_;
  std::shared_ptr<DelayedCall> beckoning_;
  TweenPtr lightComes_;
  SpritePtr body_, chair_;  // the chair with what is around it
  std::shared_ptr<RoundImage> armchair_;
  ImagePtr halo_, rosette_;
  std::shared_ptr<SeatedChampion> champion_;
  std::shared_ptr<Padlock> lock_;
  std::shared_ptr<Quad> veil_;
};

}  // namespace quorbel
