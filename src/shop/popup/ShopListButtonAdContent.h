#pragma once

#include "core/TextsEnum.h"
#include "shop/popup/ShopListButtonDefaultContent.h"

namespace quorbel {

// A product that costs an advert. While there is none to watch it is grey and can't be pressed.
class ShopListButtonAdContent : public ShopListButtonDefaultContent {
 public:
  explicit ShopListButtonAdContent(const ShopRow& row)
      : ShopListButtonDefaultContent(row, row.withAdverts ? "shop_button_purpur" : "shop_button_gray") {}

 protected:
  void build() override {
    ShopListButtonDefaultContent::build();
    enabled(row_.withAdverts);
    icon_->grey(!row_.withAdverts);
  }
  void addTexts() override {
    const double middle = height_ / 2 + 2, width = 422 - textLeft_;  // of the face: its edges differ
    const auto price =
        addText(TextsEnum::AD_IN_SHOP, styles::HINT.white().sized(20), {textLeft_, middle - 42, width, 48});
    price->leading(-2);
    addText(row_.vo->name, styles::BUTTON.white().sized(27), {textLeft_, middle + 1, width, 38});
    const auto screen = picture(row_.withAdverts ? "ui_icon_tvWithPlay" : "ui_icon_tvWithCross");
    screen->place(428, middle - 38);
    addChild(screen);
  }
};

}  // namespace quorbel
