#include "shop/popup/ShopListButtonPromoContent.h"

#include "core/TextUtils.h"
#include "core/TextsEnum.h"
#include "server/BonusEnum.h"

namespace quorbel {

namespace {

// Points. The number and the former one share the room above the price.
constexpr double LEFT = 216, RIGHT = 492, NUMBER = 144, TOP = 8, NAME = 34;
constexpr double PRICE = 70, FOOT = 32;
constexpr double FORMER_TOP = 38, CAPTION = 28, FORMER = 64;
constexpr double THING = 42, BESIDE = 10;                  // what there are so many of
constexpr double OVERHANG = 20, STROKE = 4, SLANT = -0.4;  // the last one radians
constexpr std::uint32_t GOLD = 0xFFCB3D;

}  // namespace

void ShopListButtonPromoContent::addTexts() {
  const auto& vo = *row_.vo;
  const bool isCredits = vo.bonusType == BonusEnum::BTcredits;
  const double priceTop = height_ - FOOT - PRICE, nameTop = priceTop - 8 - NAME;
  const auto count = addText("", styles::NUMBER.white(), {LEFT, TOP, NUMBER, nameTop - TOP + 14});
  TextUtils::chooseFontSize(*count, std::to_string(vo.count), {155, 155, 100, 80});
  addText(isCredits ? TextsEnum::QUESTION : TextsEnum::BONUS, styles::BUTTON.white().sized(25),
          {LEFT, nameTop, NUMBER, NAME});
  addPrice({LEFT, priceTop, RIGHT - LEFT, PRICE}, 36);
  if (vo.oldCount > 0) addFormer(isCredits ? "credit" : "shop_icon_bonus");
}

// Without a picture of what it counts, the number above the price would look like a price, too.
void ShopListButtonPromoContent::addFormer(const char* thingName) {
  constexpr double FROM = LEFT + NUMBER + 6, WIDTH = RIGHT - FROM;
  addText(TextsEnum::INSTEAD_OF, styles::CAPTION.white().sized(22), {FROM, FORMER_TOP, WIDTH, CAPTION});
  const auto number = addText("", styles::NUMBER.white(), {FROM, FORMER_TOP + CAPTION, WIDTH, FORMER});
  TextUtils::chooseFontSize(*number, std::to_string(row_.vo->oldCount), {75, 64, 38, 28});
  const Rectangle digits = number->textBounds();
  number->x(number->x() - (BESIDE + THING) / 2);
  const Point middle{number->x() + digits.centre().x, number->y() + digits.centre().y};
  const auto thing = picture(thingName);
  thing->box(THING, THING * thing->height() / thing->width());
  thing->place(middle.x + digits.width / 2 + BESIDE, middle.y - thing->height() / 2);
  const auto stroke = panel("roundRect_white", digits.width + OVERHANG, STROKE);
  stroke->filter(Filter::fill(GOLD));
  stroke->centrePivot();
  stroke->rotation(SLANT);
  stroke->place(middle.x, middle.y);
  addChildren(thing, stroke);
}

}  // namespace quorbel
