#pragma once

#include "player/PlayerInfo.h"

namespace quorbel {

// Makes up a player for the sample of a popup or screen (see core/ViewRegistry.h).
inline PlayerPtr samplePlayer(const std::string& name, int score, int avatar,
                              int type = AvatarBorderEnum::FRIEND) {
  auto made = make<PlayerInfo>(type);
  made->name(name);
  made->avatarIndex(avatar);
  made->score(score);
  return made;
}

}  // namespace quorbel
