#pragma once

#include "duels/results/HuggingArms.h"
#include "player/avatar/UserAvatarIcon.h"

namespace quorbel {

// The player comes up behind what he has won, hugs it and is glad of it for as long as he is there. He
// leaps with it, too.
class ProudOwner : public Sprite {
 public:
  enum Side { LEFT = -1, RIGHT = 1 };
  void comeBehind(const DisplayObject& won, Side side);  // a round thing, in front of him
  const SpritePtr& hands() const { return hands_; }      // they belong in front of that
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
  double size_ = 1, angle_ = 0;  // for each of its scale; radians from its top to his head
  double time_ = 0;              // seconds since he was called
};

}  // namespace quorbel
