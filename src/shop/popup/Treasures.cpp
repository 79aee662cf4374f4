#include "shop/popup/Treasures.h"

#include "ui/Pictures.h"

namespace quorbel {

namespace {

// From behind to the front, in parts of the largest.
constexpr struct {
  const char* picture;
  double x, size;
} PACKS[] = {{"shop_product_icon_question", -0.66, 0.8},
             {"shop_product_icon_question_purse", 0.66, 0.8},
             {"shop_product_icon_question_chest", 0, 1}};
constexpr double AIR = 0.1;  // below the drawing, in parts of its picture
constexpr std::uint32_t SHADE = 0x2A0654;

}  // namespace

void Treasures::build() { touchable(false); }

void Treasures::tall(double height) {
  removeChildren(true);
  for (const auto& pack : PACKS) {
    const double size = pack.size * height;
    const auto shadow = picture("soft_disc"), thing = picture(pack.picture);
    shadow->color(SHADE);
    shadow->alpha(0.6);
    shadow->box(0.9 * size, 0.16 * size);
    shadow->place(pack.x * height - shadow->width() / 2, -0.1 * size);
    thing->box(size, size);
    thing->place(pack.x * height - size / 2, (AIR - 1) * size);
    addChildren(shadow, thing);
  }
}

}  // namespace quorbel
