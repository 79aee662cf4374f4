#pragma once

#include "player/avatar/BaseAvatarIcon.h"
#include "player/avatar/Eyelids.h"
#include "stage/AnimationClock.h"
#include "ui/buttons/BaseButton.h"
#include "ui/motion/BlinkAnimation.h"

namespace quorbel {

// The portrait of a champion or super champion on an opened level, its centre at the origin. Set completed()
// and isLocked() before status(), because they change it.
class MapAvatarIcon : public BaseButton {
 public:
  explicit MapAvatarIcon(bool isSuperChampion = false) : isSuper_(isSuperChampion) {}

  int status() const { return status_; }
  bool completed() const { return completed_; }
  bool isLocked() const { return isLocked_; }
  void status(int v);      // a Playable; NOW lets the portrait gleam
  void completed(bool v);  // beaten
  void isLocked(bool v);
  // The champion is selected: the light behind him is faint until his duel can be played.
  void chosen(bool v);
  int index() const { return index_; }
  void index(int v);  // the champion's place in the ring

  const TexturePtr& texture() const { return texture_; }  // the face
  void setTexture(const TexturePtr& texture, const std::string& avatarStr);
  // Shows a face that had to be drawn first, unless the icon has changed to another avatar meanwhile.
  void updateTexture(const TexturePtr& texture, const std::string& avatarStr);
  void changeFace(const std::string& avatarStr);  // the old face stays until the new one is drawn

  // Sets a seal on the beaten champion, who is back at his place in the ring.
  void land();
  // Unlocks the champion: the icon shrinks, loses its padlock and springs up again.
  void open(AnimationClock& clock, Callback<> done);

 protected:
  void build() override;
  void removedFromStageHandler() override;

 private:
  void showLight();
  void fadeLight(double step);
  void live(double seconds);

  bool isSuper_, completed_ = false, isLocked_ = false;
  bool isChosen_ = false, shines_ = false, isPink_ = false;
  int status_ = 0, index_ = -1;
  std::string avatarStr_;
  TexturePtr texture_;
  std::shared_ptr<Eyelids> eyelids_;
  double glows_ = 0;  // seconds since the light began to pulse
  std::shared_ptr<BaseAvatarIcon> face_;
  ImagePtr light_, dusk_, lock_;
  std::shared_ptr<BlinkAnimation> blink_;
};

}  // namespace quorbel
