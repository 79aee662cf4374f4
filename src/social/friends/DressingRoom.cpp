#include "social/friends/DressingRoom.h"

#include <algorithm>
#include <cmath>

#include "core/Constants.h"
#include "player/avatar/AvatarPool.h"
#include "stage/Stage.h"
#include "ui/layout/Parts.h"

namespace quorbel {

namespace {
constexpr Rectangle WALL{280, 198, 6, 6};               // what is stretched of the room's picture
constexpr double ABOVE = 50, TABLE = 210, FRONT = 178;  // where the wall begins and, from below, ends
constexpr double FACE = 1.04, PLATE = 480, HEIGHT = 108, EDGE = 24;
constexpr double RAYS = 900, RAIL = 12, WAVES = 6;                 // the last one in seconds
constexpr double HAT = 30, LARGEST = 1.75, HEAD = 340, FEET = 12;  // of the figure; on the table
constexpr double RIM = 11, FOOT = 8;                               // of the plate
constexpr double RING = 183, GLOW = 60, FAINT = 0.6;               // of the mirror's bulbs
constexpr int BULBS = 12;
constexpr std::uint32_t WARM = 0xFFFBE0;
}  // namespace

void DressingRoom::build() {
  const double table = height_ - TABLE;
  figure_ = make<StandingFigure>(StandingFigure::RIGHT);
  figure_->place(WIDTH / 2, table + FEET);
  figure_->waveEvery(WAVES);
  figure_->greetAt(*this);
  addTouchListener({this, [this](const Touch& touch) {
                      if (touch.phase == TouchPhase::Ended && presented_) shine();
                    }});
  figure_->visible(false);
  face_ = make<UserAvatarIcon>(false);
  face_->scale(FACE);
  face_->place(WIDTH / 2, figure_->y() - HEAD * figureSize());
  const auto caption = words("PSEUDO", styles::CAPTION.white(), PLATE, 40);
  caption->place((WIDTH - PLATE) / 2, height_ - FRONT);
  name_ = words("", {styles::TITLE.font, 54, styles::LEADING.color}, PLATE - 2 * EDGE, HEIGHT - 8);
  name_->x(EDGE);
  plate_ = make<Sprite>();
  nameLights_->hangAround({RIM, RIM, PLATE - 2 * RIM, HEIGHT - 2 * RIM - FOOT});
  plate_->addChildren(panel("schampionNameBg", PLATE, HEIGHT), nameLights_, name_);
  plate_->place((WIDTH - PLATE) / 2, caption->y() + 42);
  rays_ = make<Sunburst>(RAYS);
  rays_->place(face_->x(), face_->y());
  for (int i = 0; i < BULBS; ++i) {
    const double angle = 2 * M_PI * i / BULBS;
    const auto glow = picture("soft_disc");
    glow->box(GLOW, GLOW);
    glow->color(WARM);
    mirrorLights_->hang(glow, {RING * std::sin(angle), -RING * std::cos(angle)});
  }
  mirrorLights_->place(face_->x(), face_->y());
  mirrorLights_->alpha(FAINT);
  const auto wall = make<Sprite>();
  wall->clipRect(Rectangle{RAIL, RAIL, WIDTH - 2 * RAIL, table - RAIL});
  wall->addChildren(rays_, mirror_, mirrorLights_, face_);
  addChildren(room_, wall, figure_, caption, plate_);
}

double DressingRoom::figureSize() const {
  return std::min((height_ - ABOVE - TABLE) / (StandingFigure::TALL + HAT), LARGEST);
}

void DressingRoom::light() {
  room_->texture({textureNamed(PICTURE), WALL});
  room_->width(WIDTH);
  room_->height(height_);
  mirror_->texture(textureNamed(MIRROR));
  mirror_->sizeToTexture();
  mirror_->place(face_->x() - mirror_->width() / 2, face_->y() - mirror_->height() / 2);
}

void DressingRoom::receive(const std::string& name, const std::string& avatarStr) {
  name_->text(name);
  face_->setAvatarStr(avatarStr);
  const auto preset = std::ranges::find(Constants::AVATARS, avatarStr);
  face_->color(AvatarPool::getColor(int(preset - Constants::AVATARS.begin())));
  const auto onDressed = [this](bool isThere) {
    if (isThere && presented_) stepOut();
  };
  figure_->dress(avatarStr, figureSize(), {this, onDressed});
}

void DressingRoom::present() {
  rays_->shine();
  shine();
  presented_ = true;
  if (figure_->isDressed()) stepOut();
}

void DressingRoom::shine() {
  mirrorLights_->run();
  nameLights_->run();
}

void DressingRoom::stepOut() {
  constexpr double FADES = 0.15, BEHIND = 0.8;  // seconds; his size in the mirror
  figure_->visible(true);
  figure_->enter(*Stage::current()->clock(), figureSize(), 0, BEHIND);
  Stage::current()->clock()->tween(face_.get(), FADES)->alpha(0);
}

void DressingRoom::leave() {
  presented_ = false;
  figure_->undress();
  figure_->visible(false);
  name_->text("");
  face_->reset();
  Stage::current()->clock()->removeTweens(face_.get());
  face_->alpha(1);
}

}  // namespace quorbel
