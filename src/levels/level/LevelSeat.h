#pragma once

#include "stage/AnimationClock.h"
#include "stage/Quad.h"
#include "stage/Sprite.h"
#include "ui/Pictures.h"

namespace quorbel {

// A level in the corridor: its super champion on his chair. Closed, he is a black shape against the light,
// behind a padlock.
class LevelSeat : public Sprite {
 public:
  void show(const std::string& avatarStr, bool canLoadAvatars);
  void setEnabled(bool enabled);
  void hold(AnimationClock& clock, bool held);          // it gives way under a finger
  void unlock(AnimationClock& clock, Callback<> done);  // the light comes on

 protected:
  void build() override;

 private:
  void updateTexture(const TexturePtr& texture, const std::string& avatarStr);

  std::string avatarStr_;
  SpritePtr body_;
  ImagePtr chair_, halo_, figure_, lock_;
  std::shared_ptr<Quad> veil_;
};

}  // namespace quorbel
