/*
 * Builds an avatar from five stacked images and keeps their look in step with the icon's state.
 * The setters store a ring, a lock or a colour and leave the drawing to refresh(), which picks the
 * locked or the usual look. They work on images that build() makes, so the icon must be built
 * first.
 */
#include "player/avatar/BaseAvatarIcon.h"

#include "core/Constants.h"
#include "player/PlayerInfo.h"

namespace quorbel {

namespace {

constexpr const char* BORDERS[] = {"border_self", "border_champion", "border_super_champion",
                                   "border_beaten_champion", "border_champion"};
constexpr const char *LOCKED_BORDER = "border_question_icon", *DISC = "avatar_background";
constexpr double SHADOW = 0.87 * BaseAvatarIcon::BORDER_WIDTH, SHADOW_ALPHA = 0.2, AVATAR_SHADOW = 10;

}  // namespace

void BaseAvatarIcon::build() {
  shadow_ = picture("soft_disc");
  shadow_->color(0);
  shadow_->alpha(SHADOW_ALPHA);
  shadow_->box(SHADOW, SHADOW);
  disc_ = picture(DISC);
  disc_->centrePivot();
  disc_->place(1, -4);
  // The shadow shows the same texture as the avatar, tinted black and shifted by 10 to the left
  // and 10 down.
  avatarShadow_ = make<Image>();
  avatarShadow_->place(-AVATAR_SHADOW, AVATAR_SHADOW);
  avatarShadow_->color(0);
  avatarShadow_->alpha(SHADOW_ALPHA);
  avatar_ = make<Image>();
  border_ = picture(BORDERS[AvatarBorderEnum::SELF]);
  border_->centrePivot();
  // The order is from back to front: the ring is added last and covers the avatar's edge.
  for (const auto& part : {shadow_, disc_, avatarShadow_, avatar_, border_}) addChild(part);
  setShadowPosition(0.07, 0.22);
  showShadow(showsShadow_);
}

void BaseAvatarIcon::setTexture(const TexturePtr& texture) {
  for (const auto& image : {avatarShadow_, avatar_}) {
    image->texture(texture);
    image->sizeToTexture();
    // The pivot depends on the size, so it is centred again after each change of texture.
    image->centrePivot();
  }
}

void BaseAvatarIcon::type(int border) {
  // An unknown ring leaves the icon as it was, which also keeps `type_` a valid index into
  // BORDERS.
  if (border < 0 || border >= int(std::size(BORDERS))) return;
  type_ = border;
  // This overwrites a colour set earlier, and going back to SELF doesn't restore it. Call color()
  // after type() to have another one.
  if (border != AvatarBorderEnum::SELF) color_ = Constants::CHAMPION_GROUND_COLOR;
  refresh();
}

void BaseAvatarIcon::isLocked(bool v) {
  isLocked_ = v;
  refresh();
}

void BaseAvatarIcon::color(std::uint32_t rgb) {
  color_ = rgb;
  refresh();
}

void BaseAvatarIcon::lockedColor(std::uint32_t rgb) {
  lockedColor_ = rgb;
  refresh();
}

void BaseAvatarIcon::refresh() {
  border_->texture(textureNamed(isLocked_ ? LOCKED_BORDER : BORDERS[type_]));
  disc_->color(isLocked_ ? lockedColor_ : color_);
  avatar_->filter(isLocked_ ? Filter::fill(LOCKED_AVATAR_COLOR) : Filter());
}

void BaseAvatarIcon::bare() {
  for (const auto& part : {shadow_, disc_, avatarShadow_, border_}) part->visible(false);
}

void BaseAvatarIcon::setShadowPosition(double xk, double yk) {
  // The 0.5 reaches the ring's left edge at -146. With xk = 0.07 the shadow begins 20.44 further
  // left, at -166.44.
  shadow_->place(-BORDER_WIDTH * (0.5 + xk), -BORDER_HEIGHT * yk);
}

}  // namespace quorbel
