#pragma once

#include "core/TextsEnum.h"
#include "shop/popup/ShopListButtonDefaultContent.h"

namespace quorbel {

// A product that costs an advert. While there is none to watch it is grey and can't be pressed.
class ShopListButtonAdContent : public ShopListButtonDefaultContent {
 public:
  ShopListButtonAdContent(const ShopRow& row, double height)
      : ShopListButtonDefaultContent(row, height,
                                     row.withAdverts ? "shop_button_purpur" : "shop_button_gray") {}

 protected:
  void build() override {
    ShopListButtonDefaultContent::build();
    enabled(row_.withAdverts);
    icon_->grey(!row_.withAdverts);
  }
  void addTexts() override {
    const double middle = height_ / 2, width = 422 - textLeft_;  // of the face: its edges differ
    const auto price =
        addText(TextsEnum::AD_IN_SHOP, styles::HINT.white().sized(18), {textLeft_, middle - 34, width, 42});
    price->leading(-4);
    const auto name =
        addText(row_.vo->name, styles::BUTTON.white().sized(22), {textLeft_, middle + 3, width, 30});
    for (const auto& text : {price, name}) text->hAlign(Align::Left);
    const auto screen = picture(row_.withAdverts ? "ui_icon_tvWithPlay" : "ui_icon_tvWithCross");
    screen->place(428, middle - 38);
    addChild(screen);
  }
};

}  // namespace quorbel
