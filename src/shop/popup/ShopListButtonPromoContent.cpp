#include "shop/popup/ShopListButtonPromoContent.h"

#include "core/TextUtils.h"
#include "core/TextsEnum.h"
#include "server/BonusEnum.h"

namespace quorbel {

namespace {
constexpr double OVERHANG = 26, STROKE = 8, EDGE = 2, SLANT = -0.5;  // points, the last one radians
constexpr double THING = 42, BESIDE = 12;                            // what there are so many of
constexpr std::uint32_t GOLD = 0xFFC83C, DARK = 0x3A0A5E;

// Of a round pen.
NineImagePtr stroke(double length, double thickness, std::uint32_t color) {
  constexpr double CORNER = 26;  // of the picture
  auto line = panel("rect_white", length, thickness);
  line->corners(thickness / 2 / CORNER);
  line->filter(Filter::fill(color));
  line->centrePivot();
  return line;
}
}  // namespace

void ShopListButtonPromoContent::addTexts() {
  const auto& vo = *row_.vo;
  const bool isCredits = vo.bonusType == BonusEnum::BTcredits;
  const auto count = addText("", styles::NUMBER.white(), {192, 0, 170, 118});
  TextUtils::chooseFontSize(*count, std::to_string(vo.count), {155, 155, 100, 80});
  addText(isCredits ? TextsEnum::QUESTION : TextsEnum::BONUS, styles::BUTTON.white().sized(26),
          {192, 102, 170, 34});
  addPrice({358, 112, 136, 66});
  if (vo.oldCount <= 0) return;
  addText(TextsEnum::INSTEAD_OF, styles::CAPTION.white().sized(22), {358, 16, 136, 30});
  const auto old = addText("", styles::NUMBER.white(), {358, 42, 136, 60});
  TextUtils::chooseFontSize(*old, std::to_string(vo.oldCount), {75, 64, 38, 28});
  const Rectangle digits = old->textBounds();
  old->x(old->x() - (BESIDE + THING) / 2);
  // Without it the number above the price would look like a price, too.
  const auto thing = picture(isCredits ? "credit" : "shop_icon_bonus");
  thing->box(THING, THING * thing->height() / thing->width());
  thing->place(old->x() + digits.right() + BESIDE, old->y() + digits.centre().y - thing->height() / 2);
  addChild(thing);
  // A broad stroke, in another colour and with an edge of its own, behind the digits: they can be read.
  const auto crossed = make<Sprite>();
  const double length = digits.width + OVERHANG;
  crossed->addChildren(stroke(length + 2 * EDGE, STROKE + 2 * EDGE, DARK), stroke(length, STROKE, GOLD));
  crossed->rotation(SLANT);
  crossed->place(old->x() + digits.centre().x, old->y() + digits.centre().y);
  addChild(crossed);
  addChild(old);  // above it
}

}  // namespace quorbel
