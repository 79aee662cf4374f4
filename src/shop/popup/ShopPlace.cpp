#include "shop/popup/ShopPlace.h"

#include "core/Constants.h"
#include "shop/popup/ShopListButtonDefaultContent.h"
#include "stage/Stage.h"
#include "stage/Tween.h"
#include "ui/Pictures.h"

namespace quorbel {

namespace {
constexpr double INSIDE = 3;  // a little smaller than the row: that covers it
constexpr double SHAPE = 0.4, THING = 0.6, FADE = 0.12;
}  // namespace

void ShopPlace::build() {
  using Row = ShopListButtonDefaultContent;
  const auto shape = panel("shop_button_default", Row::WIDTH - 2 * INSIDE, height_ - INSIDE);
  shape->filter(Filter::fill(Constants::COLOR_LILAC));
  shape->alpha(SHAPE);
  shape->place(INSIDE, INSIDE);
  const Rectangle place = Row::iconPlace(*vo_, height_);
  picture_ = ProductIcon::pictureOf(*vo_, place.width);
  picture_->alpha(THING);
  picture_->place(place.x, place.y);
  addChildren(shape, picture_);
}

// Call it only after build, which creates picture_. Just the picture fades, in 0.12 seconds after
// the delay; the shape stays behind the row.
void ShopPlace::makeWay(double after) {
  auto fade = Stage::current()->clock()->tween(picture_.get(), FADE);
  fade->alpha(0);
  fade->delay(after);
}

}  // namespace quorbel
