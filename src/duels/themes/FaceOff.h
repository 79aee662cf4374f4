#pragma once

#include "player/avatar/UserAvatarIcon.h"
#include "stage/AnimationClock.h"

namespace quorbel {

// Announces a duel: the faces of both players rush in from the sides, and a bolt strikes between them. Its
// origin is in the middle. It is drawn in points of the design's page.
class FaceOff : public Sprite {
 public:
  void players(const PlayerPtr& player, const PlayerPtr& opponent);  // null: a face with a mask
  void begin(AnimationClock& clock);
  void leave();

 protected:
  void build() override;

 private:
  std::shared_ptr<UserAvatarIcon> player_, opponent_;
  ImagePtr bolt_;
};

}  // namespace quorbel
