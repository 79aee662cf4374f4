#include "achievements/screen/AchIcon.h"

#include <algorithm>

#include "core/Constants.h"
#include "player/avatar/AvatarCreator.h"
#include "ui/ColorUtil.h"
#include "ui/GrayscaleFilter.h"

namespace quorbel {

namespace {

constexpr double DISC = 0.9, INSIDE = 0.88;  // of the ring, of the disc
constexpr std::uint32_t HALF = 0x808080, PALE = 0xD8D8D8;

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
  disc_->color(isOn ? color : ColorUtil::getTintColor(color, HALF));
  picture_->color(isOn ? 0xFFFFFF : PALE);
  picture_->filter(isOn ? Filter() : GrayscaleFilter());
  border_->color(isOn ? 0xFFFFFF : HALF);
}

}  // namespace quorbel
