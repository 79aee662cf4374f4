/*
 * Makes a chooser tile from an avatar icon and a tick, and shrinks the icon while it is touched.
 * data() fills in the face and the disc's colour, and isSelected() changes ring and tick but keeps
 * that colour.
 */
#include "player/avatar/SelectableAvatarIcon.h"

namespace quorbel {

namespace {
constexpr double HELD = 0.9;  // how large it is under the finger
constexpr double TICK = 88;
}  // namespace

void SelectableAvatarIcon::build() {
  icon_ = make<UserAvatarIcon>();
  // The icon's centre is its origin, so half its size, (146, 149), puts its corner at the tile's
  // corner.
  icon_->place(BaseAvatarIcon::BORDER_WIDTH / 2, BaseAvatarIcon::BORDER_HEIGHT / 2);
  icon_->setShadowPosition(0.02, 0.3);
  tick_ = picture("icon_tick");
  tick_->width(TICK);
  tick_->height(TICK);
  tick_->place(BaseAvatarIcon::BORDER_WIDTH - TICK, BaseAvatarIcon::BORDER_HEIGHT - TICK);
  addChildren(icon_, tick_);
  isSelected(false);
  icon_->color(0xFFFFFF);
  addTouchListener({this, [this](const Touch& touch) {
                      if (touch.phase != TouchPhase::Moved)
                        icon_->scale(touch.phase == TouchPhase::Began ? HELD : 1);
                    }});
}

void SelectableAvatarIcon::data(std::any value) {
  // The value is stored first because the references below point into `data_`. An empty value
  // leaves the former face showing.
  data_ = std::move(value);
  if (!data_.has_value()) return;
  const auto& [avatarStr, color] = std::any_cast<const Data&>(data_);
  icon_->setAvatarStr(avatarStr);
  icon_->color(color);
}

void SelectableAvatarIcon::isSelected(bool v) {
  // type() with FRIEND recolours the disc, so the colour is saved here and put back afterwards.
  const auto color = icon_->color();
  icon_->type(v ? AvatarBorderEnum::SELF : AvatarBorderEnum::FRIEND);
  icon_->color(color);
  tick_->visible(v);
}

}  // namespace quorbel
