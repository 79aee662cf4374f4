#include "player/PlayerInfo.h"

#include "core/Constants.h"

namespace quorbel {

void PlayerInfo::avatarIndex(int v) {
  const bool isPreset = v >= 0 && v < int(Constants::AVATARS.size());
  avatarIndex_ = isPreset ? v : FB_AVATAR_ID;
  if (isPreset) PlayerInfo::avatarStr(Constants::AVATARS[std::size_t(v)]);
}

void PlayerInfo::score(int v) {
  score_ = v;
  dispatchEvent(CHANGE);
}

}  // namespace quorbel
