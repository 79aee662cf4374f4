#pragma once

#include "levels/level/Padlock.h"
#include "levels/level/SeatedChampion.h"
#include "player/avatar/Eyelids.h"
#include "stage/Quad.h"
#include "stage/Tween.h"

namespace quorbel {

// A level as it looks in the corridor: its super champion on his chair. While the level is closed, he is a
// black shape against the light, behind a padlock. When the player opens the level, the champion leaves his
// chair and becomes the medallion in the middle of the stage.
class LevelSeat : public Sprite {
 public:
  explicit LevelSeat(double medallion) : medallion_(medallion) {}  // the medallion's scale
  static Point face();                                             // where the face of the seated champion is
  void show(const std::string& avatarStr, bool canLoadAvatars);
  void setEnabled(bool enabled);
  void unlock(AnimationClock& clock);  // the padlock falls, and the light comes on
  void rattle(AnimationClock& clock) { lock_->rattle(clock); }
  bool unlocks(const AnimationClock& clock) const { return clock.contains(lightComes_.get()); }
  void beckon(AnimationClock& clock);           // the champion hops a few times, until he is touched
  void hold(AnimationClock& clock, bool held);  // the champion and his chair give way under a finger

  void won(bool v);                   // shows the rosette of a level that is won
  void award(AnimationClock& clock);  // the rosette falls into its place, and stars fly

  // Puts the champion on his chair, or away from it into the middle of the stage, at once.
  void stand(bool away);
  void leave(AnimationClock& clock, double delay, double seconds);
  // Shows or hides the champion after the delay; when hidden, the medallion in the ring takes his place.
  void showChampion(AnimationClock& clock, bool shown, double delay);
  // Brings the champion and his chair back. The tween returned ends when both are there.
  TweenPtr comeBack(AnimationClock& clock, double delay, double seconds);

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
  SpritePtr body_, chair_;  // body_ holds everything; chair_ is the chair and the light around it
  std::shared_ptr<RoundImage> armchair_;
  ImagePtr halo_, rosette_;
  std::shared_ptr<SeatedChampion> champion_;
  std::shared_ptr<Padlock> lock_;
  std::shared_ptr<Quad> veil_;
};

}  // namespace quorbel
