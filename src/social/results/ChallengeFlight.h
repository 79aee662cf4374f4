#pragma once

#include <vector>

#include "player/avatar/UserAvatarIcon.h"

namespace quorbel {

// An animation: a paper plane carries the player's challenge from his hand to the opponent, whose face is in
// the upper corner. It is repeated until the screen goes.
class ChallengeFlight : public Sprite {
 public:
  void opponent(const PlayerPtr& opponent);  // null: a masked player. Hides everything until begin()
  void begin(const Rectangle& seat);         // the player's armchair, in the parent's coordinates
  Rectangle ownBounds() const override { return {}; }

 protected:
  void build() override;

 private:
  void onFrame(double seconds);
  void show();
  Point at(double way) const;  // where the plane is; 0: in the player's hand, 1: at the opponent's face

  std::shared_ptr<UserAvatarIcon> disc_;
  ImagePtr plane_;
  std::vector<ImagePtr> trail_;
  double time_ = 0;  // seconds since begin()
  Point start_;
};

}  // namespace quorbel
