#include "achievements/screen/AchIcon.h"

#include <algorithm>
#include <cmath>

#include "core/Constants.h"
#include "player/avatar/AvatarCreator.h"
#include "ui/motion/Verdict.h"

namespace quorbel {

namespace {

constexpr double DISC = 0.9, INSIDE = 0.88;                          // of the ring, of the disc
constexpr double STAR = 0.9, STARS_RADIUS = 81, STARS_APART = 0.42;  // on the ring; the last one in radians
constexpr std::uint32_t SLEEPING_DISC = 0x4E1296;

// What it will be can be seen: its own colours, pale and drawn towards violet. The ring has none, it is to be
// won.
Filter sleeping(float own) {
  constexpr float RED = 0.3f, GREEN = 0.59f, BLUE = 0.11f;  // in brightness
  const float grey = 0.85f - own, r = RED * grey, g = GREEN * grey, b = BLUE * grey;
  return Filter::matrix({own + r, g,       b,       0, 0.14f,  //
                         r,       own + g, b,       0, 0.07f,  //
                         r,       g,       own + b, 0, 0.24f,  //
                         0,       0,       0,       1, 0});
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
  count(vo.step);
  light(vo.color, vo.isReached());
}

// In a row along the lower edge.
void AchIcon::count(int step) {
  for (const auto& star : stars_) star->removeFromParent(true);
  stars_.clear();
  const Point middle{border_->width() / 2, border_->width() / 2};
  for (int i = 0; i < step; ++i) {
    const double angle = (i - (step - 1) / 2.0) * STARS_APART;
    auto star = picture("rating_star", STAR);
    star->centrePivot();
    star->place(middle.x + STARS_RADIUS * std::sin(angle), middle.y + STARS_RADIUS * std::cos(angle));
    stars_.push_back(star);
    addChild(star);
  }
}

void AchIcon::shine() {
  glint(*picture_);
  glint(*border_);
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
  picture_->filter(isOn ? Filter() : sleeping(0.5f));
  border_->filter(isOn ? Filter() : sleeping(0));
  for (const auto& star : stars_) star->filter(isOn ? Filter() : sleeping(0));
}

}  // namespace quorbel
