/*
 * Paints the room's panel and over it a tinted light, centred under LAMP_TOP and scaled by its
 * width.
 */
#include "shop/popup/ShopRoom.h"

#include "ui/Pictures.h"

namespace quorbel {

namespace {
constexpr double LIGHT = 1080, LAMP_TOP = 70;  // how far across it shines
constexpr std::uint32_t WARM = 0xFFB8F0;
}  // namespace

void ShopRoom::build() {
  touchable(false);
  const auto light = picture("limelight");
  light->centrePivot();
  light->scale(LIGHT / light->width());
  light->place(width_ / 2, LAMP_TOP);
  light->color(WARM);
  light->alpha(0.32);
  const auto lit = make<Sprite>();
  // The clip sits on a parent of its own and cuts off the light beyond the room.
  lit->clipRect(ownBounds());
  lit->addChild(light);
  addChildren(panel("shop_room", width_, height_), lit);
}

}  // namespace quorbel
