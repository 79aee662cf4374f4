#pragma once

#include "shop/popup/ShopListButtonDefaultContent.h"

namespace quorbel {

// A deal: so many, instead of so many.
class ShopListButtonPromoContent : public ShopListButtonDefaultContent {
 public:
  ShopListButtonPromoContent(ShopRow row, double height, std::string background = "shop_button_promo")
      : ShopListButtonDefaultContent(std::move(row), height, std::move(background)) {}

 protected:
  void addTexts() override;

 private:
  void addFormer(const char* thingName);  // the number that it replaces
};

}  // namespace quorbel
