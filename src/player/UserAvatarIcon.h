#pragma once

#include "player/PlayerInfo.h"
#include "stage/Sprite.h"
#include "ui/Pictures.h"

namespace quorbel {

// A player's picture in a disc, its centre at the origin. It shows the same face for everybody so far.
class UserAvatarIcon : public Sprite {
 public:
  explicit UserAvatarIcon(bool showShadow = true) : showShadow_(showShadow) {}
  void playerInfo(const std::shared_ptr<PlayerInfo>& player);

 protected:
  void build() override;

 private:
  bool showShadow_;
  ImagePtr disc_, face_, border_;
};

}  // namespace quorbel
