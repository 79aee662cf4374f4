#pragma once

#include "player/PlayerInfo.h"

namespace quorbel {

// Somebody for the samples of views.
inline PlayerPtr samplePlayer(const std::string& name, int score, int avatar,
                              int type = AvatarBorderEnum::FRIEND) {
  auto made = make<PlayerInfo>(type);
  made->name(name);
  made->avatarIndex(avatar);
  made->score(score);
  return made;
}

}  // namespace quorbel
