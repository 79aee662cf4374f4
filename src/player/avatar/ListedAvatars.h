#pragma once

#include "player/avatar/AvatarCreator.h"

namespace quorbel {

// The faces in a list of people: drawn beside the running game before they are seen, forgotten when the list
// has gone.
class ListedAvatars {
 public:
  void draw(std::vector<std::string> avatarStrs) {
    forget();
    drawn_ = std::move(avatarStrs);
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
