#include "player/UserAvatarIcon.h"

#include "core/Constants.h"

namespace quorbel {

void UserAvatarIcon::build() {
  disc_ = picture("avatar_background");
  face_ = picture("blank_avatar");
  border_ = picture("border_self");
  for (const auto& part : {disc_, face_, border_}) {
    part->centrePivot();
    addChild(part);
  }
}

void UserAvatarIcon::playerInfo(const std::shared_ptr<PlayerInfo>& player) {
  if (!player) return;
  const int preset = player->avatarIndex();
  const bool self = player->type() == AvatarBorderEnum::SELF;
  disc_->color(self && preset >= 0 && preset < int(Constants::AVATAR_COLORS.size())
                   ? Constants::AVATAR_COLORS[std::size_t(preset)]
                   : Constants::CHAMPION_GROUND_COLOR);
  border_->texture(textureNamed(self ? "border_self" : "border_champion"));
}

}  // namespace quorbel
