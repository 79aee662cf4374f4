#pragma once

#include <algorithm>

#include "player/avatar/AvatarCreator.h"

namespace quorbel {

// The icons of the people in a list. They are drawn on another thread before the player sees them, and freed
// when the list has gone.
class ListedAvatars {
 public:
  void draw(std::vector<std::string> avatarStrs) {
    const auto before = std::exchange(drawn_, std::move(avatarStrs));
    for (const auto& avatar : before)
      if (std::ranges::find(drawn_, avatar) == drawn_.end())
        AvatarCreator::instance().disposeAvatarTexture(avatar);
    AvatarCreator::instance().drawAhead(drawn_);
  }
  void forget() {
    for (const auto& avatar : std::exchange(drawn_, {}))
      AvatarCreator::instance().disposeAvatarTexture(avatar);
  }

 private:
  std::vector<std::string> drawn_;
};

}  // namespace quorbel
