#pragma once

#include "player/PlayerInfo.h"
#include "player/avatar/BaseAvatarIcon.h"
#include "player/avatar/Mood.h"

namespace quorbel {

// The icon of a player's avatar, from his record or from an avatar text. While its picture is still being
// made or loaded, the blank avatar is shown.
class UserAvatarIcon : public BaseAvatarIcon {
 public:
  using BaseAvatarIcon::BaseAvatarIcon;

  void playerInfo(const std::shared_ptr<PlayerInfo>& player);
  const std::string& avatarStr() const { return avatarStr_; }
  // An empty text shows the blank avatar, but avatarStr() still returns the last one.
  void setAvatarStr(const std::string& text);
  // Shows the avatar in this mood until another avatar is set. Somebody without an avatar shows it on his
  // mask (see maskedFace).
  void mood(Mood v);
  void reset();

 protected:
  void build() override;

 private:
  void onTexture(const TexturePtr& texture, const std::string& text);

  std::string avatarStr_, shown_;
};

}  // namespace quorbel
