#pragma once

#include "core/TextsEnum.h"
#include "server/BonusEnum.h"
#include "shop/popup/ShopListButtonDefaultContent.h"

namespace quorbel {

// The row of a product that is paid for by watching an advert. Without an advert it is grey and disabled.
class ShopListButtonAdContent : public ShopListButtonDefaultContent {
 public:
  ShopListButtonAdContent(const ShopRow& row, double height)
      : ShopListButtonDefaultContent(row, height + 2 * beyond(row),
                                     row.withAdverts ? "shop_button_purpur" : "shop_button_gray") {}

 protected:
  void build() override {
    ShopListButtonDefaultContent::build();
    y(-beyond(row_));
    enabled(row_.withAdverts);
    icon_->grey(!row_.withAdverts);
  }
  void addTexts() override {
    const double middle = height_ / 2, width = 422 - textLeft_;  // of the room for the texts
    const auto price = addText(TextsEnum::AD_IN_SHOP, styles::CAPTION.white().sized(20),
                               {textLeft_, middle - 38, width, 46});
    price->leading(-4);
    const auto name =
        addText(row_.vo->name, styles::BUTTON.white().sized(22), {textLeft_, middle + 6, width, 30});
    for (const auto& text : {price, name}) text->hAlign(Align::Left);
    const auto screen = picture(row_.withAdverts ? "ui_icon_tvWithPlay" : "ui_icon_tvWithCross");
    screen->place(428, middle - 38);
    addChild(screen);
  }

 private:
  // Three lines of text need more than the height of a pack's row, so it reaches into the gaps around it.
  static double beyond(const ShopRow& row) { return row.vo->group == BonusEnum::BGcredits ? 5 : 0; }
};

}  // namespace quorbel
