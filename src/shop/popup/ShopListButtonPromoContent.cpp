#include "shop/popup/ShopListButtonPromoContent.h"

#include "core/TextsEnum.h"
#include "server/BonusEnum.h"
#include "stage/Quad.h"

namespace quorbel {

void ShopListButtonPromoContent::addTexts() {
  const auto& vo = *row_.vo;
  const bool isCredits = vo.bonusType == BonusEnum::BTcredits;
  addText(std::to_string(vo.count), styles::NUMBER.white().sized(100), {192, 8, 170, 102});
  addText(isCredits ? TextsEnum::QUESTION : TextsEnum::BONUS, styles::BUTTON.white().sized(26),
          {192, 102, 170, 34});
  addPrice({358, 112, 136, 66});
  if (vo.oldCount <= 0) return;
  addText(TextsEnum::INSTEAD_OF, styles::HINT.white().sized(19), {362, 20, 124, 26});
  const auto old = addText(std::to_string(vo.oldCount), styles::NUMBER.white().sized(54), {358, 42, 136, 56});
  const double length = old->textBounds().width + 20;
  const auto stroke = make<Quad>(length, 5, 0xFFFFFF);
  stroke->place(old->x() + (old->width() - length) / 2, old->y() + old->height() / 2);
  addChild(stroke);
}

}  // namespace quorbel
