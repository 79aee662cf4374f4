#include "shop/popup/ShopListButtonPromoContent.h"

#include "core/TextUtils.h"
#include "core/TextsEnum.h"
#include "server/BonusEnum.h"
#include "stage/Quad.h"

namespace quorbel {

void ShopListButtonPromoContent::addTexts() {
  const auto& vo = *row_.vo;
  const bool isCredits = vo.bonusType == BonusEnum::BTcredits;
  const auto count = addText("", styles::NUMBER.white(), {192, 0, 170, 118});
  TextUtils::chooseFontSize(*count, std::to_string(vo.count), {155, 155, 100, 80});
  addText(isCredits ? TextsEnum::QUESTION : TextsEnum::BONUS, styles::BUTTON.white().sized(26),
          {192, 102, 170, 34});
  addPrice({358, 112, 136, 66});
  if (vo.oldCount <= 0) return;
  addText(TextsEnum::INSTEAD_OF, styles::HINT.white().sized(19), {362, 20, 124, 26});
  const auto old = addText("", styles::NUMBER.white(), {358, 42, 136, 60});
  TextUtils::chooseFontSize(*old, std::to_string(vo.oldCount), {75, 64, 38, 28});
  const double length = old->textBounds().width + 20;
  const auto stroke = make<Quad>(length, 5, 0xFFFFFF);
  stroke->place(old->x() + (old->width() - length) / 2, old->y() + old->height() / 2);
  addChild(stroke);
}

}  // namespace quorbel
