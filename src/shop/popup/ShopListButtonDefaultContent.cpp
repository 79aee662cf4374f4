#include "shop/popup/ShopListButtonDefaultContent.h"

#include "core/TextsEnum.h"
#include "server/BonusEnum.h"
#include "ui/layout/Parts.h"

namespace quorbel {

namespace {
constexpr double EDGE = 12;  // of the background's picture, below
constexpr double PRICE_CORNERS = 0.7;
}  // namespace

void ShopListButtonDefaultContent::build() {
  BaseButton::build();
  name(row_.vo->name);
  const auto background = picture(background_);
  const double height = background->height() - EDGE;
  icon_ = make<ProductIcon>(iconSize_);
  icon_->place((height - iconSize_) / 2 + 4, (height - iconSize_) / 2 + 2);
  icon_->protuctVO(row_.vo);
  addChildren(background, icon_);
  addTexts();
}

void ShopListButtonDefaultContent::addTexts() {
  const bool isBonus = row_.vo->group == BonusEnum::BGbonus;
  const auto kind = addText(isBonus ? TextsEnum::PRODUCT_TYPE_BONUS : TextsEnum::PRODUCT_TYPE_PACK,
                            styles::HINT.white(), {132, 9, 238, 30});
  const auto name =
      addText(row_.vo->name, styles::BUTTON.white().sized(isBonus ? 26 : 28), {132, 37, 238, 64});
  name->vAlign(Align::Top);
  const double free = name->height() - name->textBounds().height;  // of a name on one line
  for (const auto& text : {kind, name}) {
    text->hAlign(Align::Left);
    text->y(text->y() + free / 2);
  }
  addPrice({376, 24, 128, 62});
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
  addText(row_.vo->price, styles::LEADING.sized(28), {box.x + 14, box.y, box.width - 28, box.height - 6});
}

}  // namespace quorbel
