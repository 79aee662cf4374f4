#include "achievements/screen/AchIcon.h"

#include <algorithm>

#include "core/Constants.h"
#include "player/avatar/AvatarCreator.h"

namespace quorbel {

namespace {

constexpr double DISC = 0.9, INSIDE = 0.88;  // of the ring, of the disc
constexpr std::uint32_t SLEEPING_DISC = 0x4E1296;

// Brightness alone, from deep violet to white.
Filter sleeping() {
  constexpr float R = 0.3f, G = 0.59f, B = 0.11f, RED = 0.65f, GREEN = 0.9f, BLUE = 0.4f;
  return Filter::matrix({RED * R,   RED * G,   RED * B,   0, 1 - RED,    //
                         GREEN * R, GREEN * G, GREEN * B, 0, 1 - GREEN,  //
                         BLUE * R,  BLUE * G,  BLUE * B,  0, 1 - BLUE,   //
                         0,         0,         0,         1, 0});
}

void centre(Image& part, const Image& on) {
  part.place(on.x() + (on.width() - part.width()) / 2, on.y() + (on.height() - part.height()) / 2);
}

}  // namespace

void AchIcon::build() {
  border_ = picture("ach_border");
  disc_ = picture("ai_disc");
  disc_->width(border_->width() * DISC);
  disc_->height(border_->width() * DISC);
  centre(*disc_, *border_);
  picture_ = picture("ai_01_grand_jour");
  addChildren(disc_, picture_, border_);
}

void AchIcon::show(const AchVO& vo) {
  shown_ = vo.texture;
  if (shown_.starts_with(Constants::AVATAR_MODEL_VERSION)) {
    setTexture(AvatarCreator::instance().getAvatarTexture(
        shown_, {this, [this](const TexturePtr& texture, const std::string& avatar) {
                   if (avatar == shown_) setTexture(texture);
                 }}));
  } else {
    setTexture(textureNamed(shown_));
  }
  light(vo.color, vo.isReached());
}

void AchIcon::setTexture(const TexturePtr& texture) {
  if (!texture) return;
  picture_->texture(texture);
  picture_->sizeToTexture();
  const double room = disc_->width() / std::min(texture->width(), texture->height());
  picture_->scale(room < 1 ? INSIDE * room : 1);
  centre(*picture_, *disc_);
}

void AchIcon::light(std::uint32_t color, bool isOn) {
  disc_->color(isOn ? color : SLEEPING_DISC);
  for (const auto& part : {picture_, border_}) part->filter(isOn ? Filter() : sleeping());
}

}  // namespace quorbel
