#include "shop/popup/ShopListButtonDefaultContent.h"

#include <algorithm>
#include <cmath>

#include "core/TextsEnum.h"
#include "server/BonusEnum.h"
#include "ui/layout/Parts.h"

namespace quorbel {

namespace {
constexpr double SHADOW = 6, EDGE = 6;         // of the background's picture, below
constexpr double HEIGHTS[] = {200, 112, 172};  // by group
constexpr double RAIL = 11;
constexpr double AROUND = 6;      // the icon
constexpr double LEANS_OUT = 10;  // a pack, above and below the row
constexpr double PRICE_CORNERS = 0.7;
}  // namespace

double ShopListButtonDefaultContent::heightFor(int group) {
  return HEIGHTS[std::clamp(group, 0, int(std::size(HEIGHTS)) - 1)];
}

void ShopListButtonDefaultContent::build() {
  BaseButton::build();
  name(row_.vo->name);
  height_ = heightFor(row_.vo->group);
  const auto background = panel(background_, WIDTH, height_ + SHADOW);
  if (row_.vo->bonusType == BonusEnum::BTpermExtension && row_.vo->group == BonusEnum::BGbonus) {
    // The best of all has the frame of the deals.
    addChild(panel("shop_button_promo", WIDTH, height_ + SHADOW));
    background->width(WIDTH - 2 * RAIL);
    background->height(height_ + SHADOW - 2 * RAIL - 3);
    background->place(RAIL, RAIL - 1);
  }
  const bool isPack = row_.vo->group == BonusEnum::BGcredits;
  const double face = height_ - EDGE, size = face - 2 * AROUND + (isPack ? 2 * LEANS_OUT : 0);
  icon_ = make<ProductIcon>(size, true);
  icon_->place(AROUND + 4, (face - size) / 2 + 2);
  icon_->protuctVO(row_.vo);
  textLeft_ = size + 2 * AROUND + (isPack ? 10 : 20);
  addChild(background);
  if (isPack && row_.vo->type != BonusEnum::PTad) addGlow(face);
  addChild(icon_);
  addTexts();
}

// The more there is in a pack, the brighter it shines.
void ShopListButtonDefaultContent::addGlow(double face) {
  constexpr double INSIDE = 4, LEAST = 120, MORE = 70, FULL = 1250;
  const double wealth = std::clamp(std::log(row_.vo->count) / std::log(FULL), 0.0, 1.0);
  const auto light = picture("shop_pack_light");
  light->box(LEAST + MORE * wealth, face - 2 * INSIDE);
  light->place(INSIDE, INSIDE);
  light->alpha(wealth);
  addChild(light);
}

void ShopListButtonDefaultContent::addTexts() {
  const bool isBonus = row_.vo->group == BonusEnum::BGbonus;
  const double right = WIDTH - 24;
  const auto kind = addText(isBonus ? TextsEnum::PRODUCT_TYPE_BONUS : TextsEnum::PRODUCT_TYPE_PACK,
                            styles::HINT.white(), {textLeft_, isBonus ? 16.0 : 20, 238, 28});
  const Rectangle room = isBonus ? Rectangle{textLeft_, 43, right - textLeft_, 40}
                                 : Rectangle{textLeft_, 48, 380 - textLeft_, 38};
  const auto name = addText(row_.vo->name, styles::BUTTON.white().sized(isBonus ? 29 : 25), room);
  name->leading(-4);
  for (const auto& text : {kind, name}) text->hAlign(Align::Left);
  addPrice(isBonus ? Rectangle{textLeft_, 92, right - textLeft_, 60} : Rectangle{388, 22, 116, 64});
}

TextFieldPtr ShopListButtonDefaultContent::addText(const std::string& text, const TextStyle& style,
                                                   const Rectangle& box) {
  const auto field = words(text, style, box.width, box.height);
  field->place(box.x, box.y);
  addChild(field);
  return field;
}

void ShopListButtonDefaultContent::addPrice(const Rectangle& box) {
  if (row_.vo->price.empty()) return;
  const auto plate = panel("button_gold", box.width, box.height);
  plate->corners(PRICE_CORNERS);
  plate->place(box.x, box.y);
  addChild(plate);
  addText(row_.vo->price, styles::LEADING.sized(30), {box.x + 12, box.y, box.width - 24, box.height - 6});
}

}  // namespace quorbel
