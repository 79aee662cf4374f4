#pragma once

#include "player/PlayerInfo.h"
#include "player/avatar/BaseAvatarIcon.h"
#include "player/avatar/Mood.h"

namespace quorbel {

// The avatar of a player, from the record or from an avatar text. A picture that has to be loaded first takes
// the blank avatar's place when it arrives.
class UserAvatarIcon : public BaseAvatarIcon {
 public:
  using BaseAvatarIcon::BaseAvatarIcon;

  void playerInfo(const std::shared_ptr<PlayerInfo>& player);
  const std::string& avatarStr() const { return avatarStr_; }
  void setAvatarStr(const std::string& text);  // an empty one shows the blank avatar and isn't remembered
  // Until another avatar is shown. Who has none wears the mask's (maskedFace).
  void mood(Mood v);
  void reset();

 protected:
  void build() override;

 private:
  void onTexture(const TexturePtr& texture, const std::string& text);

  std::string avatarStr_, shown_;
};

}  // namespace quorbel
