#pragma once

#include "player/avatar/UserAvatarIcon.h"
#include "stage/AnimationClock.h"

namespace quorbel {

// Both players of a duel rush in from the sides until a bolt strikes between them. Its middle is the origin,
// its size that of the design's page.
class FaceOff : public Sprite {
 public:
  void players(const PlayerPtr& player, const PlayerPtr& opponent);  // out of sight yet; null: a masked one
  void begin(AnimationClock& clock);
  void leave();

 protected:
  void build() override;

 private:
  std::shared_ptr<UserAvatarIcon> player_, opponent_;
  ImagePtr bolt_;
};

}  // namespace quorbel
