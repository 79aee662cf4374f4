#pragma once

#include "shop/popup/ShopListButtonDefaultContent.h"

namespace quorbel {

// A deal: how many one gets and, struck out beside it, how many it used to be.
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
