#pragma once

#include <vector>

#include "player/avatar/UserAvatarIcon.h"

namespace quorbel {

// A paper plane carries the player's challenge from his hand to the opponent, who waits in the upper corner:
// again and again, until the screen goes.
class ChallengeFlight : public Sprite {
 public:
  void opponent(const PlayerPtr& opponent);  // out of sight until he is needed; null: a masked player
  void begin(const Rectangle& seat);         // in the parent
  Rectangle ownBounds() const override { return {}; }

 protected:
  void build() override;

 private:
  void onFrame(double seconds);
  void show();
  Point at(double way) const;  // 0: in his hand; 1: there

  std::shared_ptr<UserAvatarIcon> disc_;
  ImagePtr plane_;
  std::vector<ImagePtr> trail_;
  double time_ = 0;  // seconds since it began
  Point start_;
};

}  // namespace quorbel
