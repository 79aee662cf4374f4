#include "shop/popup/ShopListButtonPromoContent.h"

#include "core/TextsEnum.h"
#include "server/BonusEnum.h"
#include "stage/Quad.h"

namespace quorbel {

void ShopListButtonPromoContent::addTexts() {
  const auto& vo = *row_.vo;
  const bool isCredits = vo.bonusType == BonusEnum::BTcredits;
  addText(std::to_string(vo.count), styles::NUMBER.white().sized(104), {194, 6, 170, 108});
  addText(isCredits ? TextsEnum::QUESTION : TextsEnum::BONUS, styles::BUTTON.white().sized(26),
          {194, 108, 170, 34});
  addPrice({368, 122, 136, 64});
  if (vo.oldCount <= 0) return;
  addText(TextsEnum::INSTEAD_OF, styles::HINT.white().sized(21), {368, 10, 136, 52});
  const auto old = addText(std::to_string(vo.oldCount), styles::NUMBER.white().sized(56), {368, 58, 136, 62});
  const double length = old->textBounds().width + 20;
  const auto stroke = make<Quad>(length, 5, 0xFFFFFF);
  stroke->place(old->x() + (old->width() - length) / 2, old->y() + old->height() / 2);
  addChild(stroke);
}

}  // namespace quorbel
