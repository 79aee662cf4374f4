#pragma once

#include "duels/results/HuggingArms.h"
#include "player/avatar/UserAvatarIcon.h"

namespace quorbel {

// The figure of the player with what he has won: he comes up behind it, hugs it and bobs for joy. When it
// leaps he leaps with it.
class ProudOwner : public Sprite {
 public:
  enum Side { LEFT = -1, RIGHT = 1 };
  void comeBehind(const DisplayObject& won, Side side);  // `won` must be round, and in front of him
  const SpritePtr& hands() const { return hands_; }      // have to be added in front of `won`
  Rectangle ownBounds() const override { return {}; }

 protected:
  void build() override;

 private:
  void onFrame(double seconds);
  void show();

  std::shared_ptr<HuggingArms> arms_;
  std::shared_ptr<UserAvatarIcon> bust_;
  const SpritePtr hands_ = make<Sprite>();
  const DisplayObject* won_ = nullptr;
  Side side_ = RIGHT;
  // size_: his scale while `won_` has the scale 1. angle_: from the top of `won_` to his head, in radians.
  double size_ = 1, angle_ = 0;
  double time_ = 0;  // seconds since comeBehind()
};

}  // namespace quorbel
