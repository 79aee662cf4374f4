#include "player/avatar/UserAvatarIcon.h"

#include "player/avatar/AvatarCreator.h"
#include "player/avatar/AvatarPool.h"

namespace quorbel {

void UserAvatarIcon::build() {
  BaseAvatarIcon::build();
  reset();
}

void UserAvatarIcon::playerInfo(const std::shared_ptr<PlayerInfo>& player) {
  if (!player) return;
  if (player->type() == AvatarBorderEnum::SELF) color(AvatarPool::getColor(player->avatarIndex()));
  setAvatarStr(player->avatarStr());
  type(player->type());
}

void UserAvatarIcon::setAvatarStr(const std::string& text) {
  const AvatarCreator::OnTexture onTexture{this, &UserAvatarIcon::onTexture};
  if (!text.empty()) avatarStr_ = text;
  AvatarCreator::instance().forgo(std::exchange(shown_, text), onTexture);
  setTexture(AvatarCreator::instance().getAvatarTexture(text, onTexture));
}

void UserAvatarIcon::mood(Mood v) {
  if (avatarStr_.empty() || avatarStr_ == BasePlayerInfo::EMPTY)
    return setTexture(textureNamed(maskedFace(v)));
  const std::string before = std::exchange(shown_, inMood(avatarStr_, v));
  if (before != avatarStr_ && before != shown_) AvatarCreator::instance().disposeAvatarTexture(before);
  AvatarCreator::instance().drawIconAhead(shown_, {this, &UserAvatarIcon::onTexture});
}

void UserAvatarIcon::onTexture(const TexturePtr& texture, const std::string& text) {
  if (text == shown_) setTexture(texture);
}

void UserAvatarIcon::reset() {
  avatarStr_.clear();
  setAvatarStr("");
}

}  // namespace quorbel
