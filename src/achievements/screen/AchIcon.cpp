#include "achievements/screen/AchIcon.h"

#include <algorithm>
#include <cmath>

#include "player/avatar/AvatarCreator.h"
#include "player/avatar/AvatarModel.h"
#include "ui/layout/Parts.h"
#include "ui/motion/Verdict.h"

namespace quorbel {

namespace {

constexpr double DISC = 0.9, INSIDE = 0.88;  // of the ring, of the disc
constexpr double PLATE = 1.2, PLATE_BELOW = 12, PLATE_EDGE = 6;
constexpr int LAMPS = 12;
constexpr double LAMP = 1.6, RING = 91, FIRST_LAMP = 0.78;  // the last one in radians, beside the plate

// What is left at dusk: of a part's own colours, of its brightness, and the violet that is added.
struct Dusk {
  float own, light, red, green, blue;
};
// What it will be can be seen; only the ring of a badge that was won is of gold.
constexpr Dusk PICTURE{0.72f, 0.88f, 0, -0.02f, 0.06f}, METAL{0, 0.85f, -0.13f, -0.25f, 0.13f};
constexpr std::uint32_t DISC_AT_DUSK = 0x3C1580;  // of every badge: halved, their own colours look dirty

Filter sleeping(const Dusk& dusk) {
  constexpr float RED = 0.3f, GREEN = 0.59f, BLUE = 0.11f;  // in brightness
  const float own = dusk.own, grey = dusk.light - own, r = RED * grey, g = GREEN * grey, b = BLUE * grey;
  return Filter::matrix({own + r, g,       b,       0, dusk.red,    //
                         r,       own + g, b,       0, dusk.green,  //
                         r,       g,       own + b, 0, dusk.blue,   //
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
  plate_ = picture("ach_step", PLATE);
  plate_->place((border_->width() - plate_->width()) / 2, border_->height() - plate_->height() + PLATE_BELOW);
  step_ = words("", styles::BUTTON.white().sized(40), plate_->width(), plate_->height() - PLATE_EDGE);
  step_->place(plate_->x(), plate_->y());
  addChildren(disc_, picture_, border_, plate_, step_);
}

void AchIcon::show(const AchVO& vo) {
  shown_ = vo.texture;
  if (AvatarModel::isDrawn(shown_)) {
    setTexture(AvatarCreator::instance().getAvatarTexture(
        shown_, {this, [this](const TexturePtr& texture, const std::string& avatar) {
                   if (avatar == shown_) setTexture(texture);
                 }}));
  } else {
    setTexture(textureNamed(shown_));
  }
  kindle(vo.isReached() ? 0 : std::min(int(std::lround(LAMPS * vo.percent)), LAMPS - 1));
  // The first one is told apart from the next once that hangs there, too.
  number(vo.step > 1 || vo.isReached() ? vo.step : 0);
  light(vo.color, vo.isReached());
}

// From below around the ring, as a clock runs.
void AchIcon::kindle(int lamps) {
  for (const auto& lamp : lamps_) lamp->removeFromParent(true);
  lamps_.clear();
  for (int i = 0; i < lamps; ++i) {
    const double angle = FIRST_LAMP + i * 2 * (M_PI - FIRST_LAMP) / (LAMPS - 1);
    const auto lamp = lamps_.emplace_back(picture("frame_bulb", LAMP));
    lamp->centrePivot();
    lamp->place(border_->width() / 2 - RING * std::sin(angle), border_->width() / 2 + RING * std::cos(angle));
    addChild(lamp);
  }
}

void AchIcon::number(int step) {
  constexpr const char* NUMERALS[] = {"", "I", "II", "III", "IV", "V"};
  step_->text(NUMERALS[std::clamp(step, 0, int(std::size(NUMERALS)) - 1)]);
  plate_->visible(!step_->text().empty());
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
  disc_->color(isOn ? color : DISC_AT_DUSK);
  picture_->filter(isOn ? Filter() : sleeping(PICTURE));
  border_->filter(isOn ? Filter() : sleeping(METAL));
}

}  // namespace quorbel
