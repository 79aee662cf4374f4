#pragma once

#include "player/avatar/BaseAvatarIcon.h"
#include "player/avatar/Eyelids.h"
#include "stage/AnimationClock.h"
#include "ui/buttons/BaseButton.h"
#include "ui/motion/BlinkAnimation.h"

namespace quorbel {

// A champion of an opened level, or its super champion: a touchable face, its centre at the origin. It knows
// no rules. Set the marks first, then the status, a Playable: NOW makes it shine, and each mark ends that.
class MapAvatarIcon : public BaseButton {
 public:
  explicit MapAvatarIcon(bool isSuperChampion = false) : isSuper_(isSuperChampion) {}

  int status() const { return status_; }
  bool completed() const { return completed_; }
  bool isLocked() const { return isLocked_; }
  void status(int v);
  void completed(bool v);  // beaten
  void isLocked(bool v);
  void chosen(bool v);  // alone with his slots: he shines again when his duel can begin
  int index() const { return index_; }
  void index(int v);  // his place on the ring

  const TexturePtr& texture() const { return texture_; }  // the face
  void setTexture(const TexturePtr& texture, const std::string& avatarStr);
  void updateTexture(const TexturePtr& texture, const std::string& avatarStr);  // one that was awaited
  void changeFace(const std::string& avatarStr);  // the one before stays until it is drawn

  void land();                                        // beaten, back in his place: the seal is set on him
  void open(AnimationClock& clock, Callback<> done);  // it shrinks, its lock falls, it springs up again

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
  double glows_ = 0;  // seconds
  std::shared_ptr<BaseAvatarIcon> face_;
  ImagePtr light_, dusk_, lock_;
  std::shared_ptr<BlinkAnimation> blink_;
};

}  // namespace quorbel
