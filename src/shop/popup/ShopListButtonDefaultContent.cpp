/*
 * Builds a row from back to front: background, the light behind a sold pack, the icon, then the
 * texts and price. The product's group and the row's height decide all sizes. ShopPlace also calls
 * iconPlace, so its faint picture lies where the row's icon will be. Subclasses replace addTexts
 * and compose their own texts with addText and addPrice; they rely on height_ and on textLeft_,
 * which build sets first.
 */
#include "shop/popup/ShopListButtonDefaultContent.h"

#include <algorithm>
#include <cmath>

#include "core/TextsEnum.h"
#include "server/BonusEnum.h"
#include "ui/layout/Parts.h"

namespace quorbel {

namespace {

constexpr double SHADOW = 6, EDGE = 6;  // of the background's picture, below
constexpr double RAIL = 11;
constexpr Point BEYOND{4, 8};  // so far the frame of the best pack reaches out of its row
constexpr double AROUND = 6, LEFT = 10, LARGEST = 196;  // the icon
constexpr double PRICE_CORNERS = 0.7;

// How much a pack of credits has to offer, up to 1: it is as large, and shines as brightly.
constexpr double LEAST = 90, MOST = 104, PACK_MIDDLE = 70, PACK_TEXT = 136;
// The scale is logarithmic, so equal ratios of count make equal steps: 6 pieces or fewer give 0,
// 77 about 0.5, 1000 or more exactly 1. A count of 0 gives minus infinity, which the clamp turns
// into 0.
double wealth(const PurchaseVO& vo) {
  constexpr double SMALLEST = 6, LARGEST = 1000;
  return std::clamp(std::log(vo.count / SMALLEST) / std::log(LARGEST / SMALLEST), 0.0, 1.0);
}

}  // namespace

Rectangle ShopListButtonDefaultContent::iconPlace(const PurchaseVO& vo, double height) {
  const bool isPack = vo.group == BonusEnum::BGcredits;
  const double face = height - EDGE;
  // A pack's icon grows from 90 to 104 whatever the row's height, around a fixed middle at x = 70.
  // Another icon fills the face: in a row 150 high, 150 - 6 - 12 = 132.
  const double size = isPack ? std::lerp(LEAST, MOST, wealth(vo)) : std::min(face - 2 * AROUND, LARGEST);
  return {isPack ? PACK_MIDDLE - size / 2 : LEFT, (face - size) / 2 + 2, size, size};
}

void ShopListButtonDefaultContent::build() {
  BaseButton::build();
  name(row_.vo->name);
  const bool isPack = row_.vo->group == BonusEnum::BGcredits;
  const bool isSold = row_.vo->type != BonusEnum::PTad;
  const double rich = isPack ? wealth(*row_.vo) : 0;
  const Rectangle icon = iconPlace(*row_.vo, height_);
  // Must be set before addTexts, which places the texts by it. An icon 132 wide puts them at 159.
  textLeft_ = isPack ? PACK_TEXT : icon.width + 27;
  // The exact comparison works because wealth clamps to 1: packs of 1000 and more get the frame,
  // while a bonus, with 0, can't.
  addBackground(isSold && rich == 1);
  if (isPack && isSold) addLight(rich);
  icon_ = make<ProductIcon>(icon.width, true);
  icon_->place(icon.x, icon.y);
  icon_->protuctVO(row_.vo);
  addChild(icon_);
  addTexts();
}

// A gold one, around the gauge that lasts.
bool ShopListButtonDefaultContent::hasRail() const {
  return row_.vo->bonusType == BonusEnum::BTpermExtension && row_.vo->group == BonusEnum::BGbonus;
}

void ShopListButtonDefaultContent::addBackground(bool isBest) {
  const Point beyond = isBest ? BEYOND : Point{};
  const auto background = panel(isBest ? "shop_button_treasure" : background_, WIDTH + 2 * beyond.x,
                                height_ + SHADOW + 2 * beyond.y);
  background->place(-beyond.x, -beyond.y);
  addChild(background);
  if (!hasRail()) return;
  // Index 0 puts the rail behind the background added before. That is then shrunk to 520 - 22 =
  // 498 wide, so the rail shows around it. The frame of the best pack is never undone here, since
  // a rail needs a bonus and that frame a pack.
  addChildAt(panel("shop_button_promo", WIDTH, height_ + SHADOW), 0);
  background->width(WIDTH - 2 * RAIL);
  background->height(height_ + SHADOW - 2 * RAIL - 3);
  background->place(RAIL, RAIL - 1);
}

void ShopListButtonDefaultContent::addLight(double strength) {
  const auto light = picture("shop_pack_light");
  const double left = strength == 1 ? 8 : 5;  // inside the frame
  light->box(light->width(), height_ - 8);
  light->place(left, 3);
  // The smallest packs, with a strength of 0, get a light that can't be seen.
  light->alpha(strength);
  addChild(light);
}

void ShopListButtonDefaultContent::addTexts() {
  const bool isBonus = row_.vo->group == BonusEnum::BGbonus;
  const double right = WIDTH - 24, below = hasRail() ? RAIL / 2 : 0;
  const double middle = (height_ - EDGE) / 2 + 2;  // of a pack's face
  const auto kind = addText(isBonus ? TextsEnum::PRODUCT_TYPE_BONUS : TextsEnum::PRODUCT_TYPE_PACK,
                            styles::HINT.white(), {textLeft_, isBonus ? 16 + below : middle - 29, 238, 28});
  const Rectangle room = isBonus ? Rectangle{textLeft_, 43 + below / 2, right - textLeft_, 40}
                                 : Rectangle{textLeft_, middle - 4, 392 - textLeft_, 34};
  const auto name = addText(row_.vo->name, styles::BUTTON.white().sized(isBonus ? 24 : 22), room);
  name->leading(-4);
  for (const auto& text : {kind, name}) text->hAlign(Align::Left);
  isBonus ? addPrice({textLeft_ - 5, 90, right - textLeft_ + 5, 64}, 29)
          : addPrice({391, middle - 32, 112, 64}, 23);
}

TextFieldPtr ShopListButtonDefaultContent::addText(const std::string& text, const TextStyle& style,
                                                   const Rectangle& box) {
  const auto field = words(text, style, box.width, box.height);
  field->place(box.x, box.y);
  addChild(field);
  return field;
}

void ShopListButtonDefaultContent::addPrice(const Rectangle& box, double letters) {
  if (row_.vo->price.empty()) return;
  const auto plate = panel("button_gold", box.width, box.height);
  plate->corners(PRICE_CORNERS);
  plate->place(box.x, box.y);
  addChild(plate);
  addText(row_.vo->price, styles::LEADING.sized(letters),
          {box.x + 12, box.y, box.width - 24, box.height - 6});
}

}  // namespace quorbel
