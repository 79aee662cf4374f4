#include "social/friends/DressingRoom.h"

#include "ui/layout/Parts.h"

namespace quorbel {

namespace {
constexpr Rectangle WALL{280, 198, 6, 6};               // what is stretched of the room's picture
constexpr double ABOVE = 50, TABLE = 210, FRONT = 170;  // where the wall begins and, from below, ends
constexpr double FACE = 1.04, PLATE = 480, HEIGHT = 92, EDGE = 24;
constexpr double RAYS = 900, RAIL = 12;
}  // namespace

void DressingRoom::build() {
  face_ = make<UserAvatarIcon>(false);
  face_->scale(FACE);
  face_->place(WIDTH / 2, ABOVE + (height_ - ABOVE - TABLE) / 2);
  const auto caption = words("PSEUDO", styles::CAPTION.white(), PLATE, 40);
  caption->place((WIDTH - PLATE) / 2, height_ - FRONT);
  name_ = words("", {styles::TITLE.font, 54, styles::LEADING.color}, PLATE - 2 * EDGE, HEIGHT - 8);
  name_->x(EDGE);
  plate_ = make<Sprite>();
  plate_->addChildren(panel("schampionNameBg", PLATE, HEIGHT), name_);
  plate_->place((WIDTH - PLATE) / 2, caption->y() + 42);
  rays_ = make<Sunburst>(RAYS);
  rays_->place(face_->x(), face_->y());
  const auto wall = make<Sprite>();
  wall->clipRect(Rectangle{RAIL, RAIL, WIDTH - 2 * RAIL, height_ - TABLE - RAIL});
  wall->addChild(rays_);
  addChildren(room_, wall, mirror_, face_, caption, plate_);
}

void DressingRoom::light() {
  room_->texture({textureNamed(PICTURE), WALL});
  room_->width(WIDTH);
  room_->height(height_);
  mirror_->texture(textureNamed(MIRROR));
  mirror_->sizeToTexture();
  mirror_->place(face_->x() - mirror_->width() / 2, face_->y() - mirror_->height() / 2);
}

}  // namespace quorbel
