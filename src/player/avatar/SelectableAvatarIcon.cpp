#include "player/avatar/SelectableAvatarIcon.h"

namespace quorbel {

void SelectableAvatarIcon::build() {
  icon_ = make<UserAvatarIcon>();
  icon_->place(BaseAvatarIcon::BORDER_WIDTH / 2, BaseAvatarIcon::BORDER_HEIGHT / 2);
  icon_->setShadowPosition(0.02, 0.3);
  addChild(icon_);
  isSelected(false);
  icon_->color(0xFFFFFF);
}

void SelectableAvatarIcon::data(std::any value) {
  data_ = std::move(value);
  if (!data_.has_value()) return;
  const auto& [avatarStr, color] = std::any_cast<const Data&>(data_);
  icon_->setAvatarStr(avatarStr);
  icon_->color(color);
}

void SelectableAvatarIcon::isSelected(bool v) {
  const auto color = icon_->color();
  icon_->type(v ? AvatarBorderEnum::SELF : AvatarBorderEnum::FRIEND);
  icon_->color(color);
}

}  // namespace quorbel
