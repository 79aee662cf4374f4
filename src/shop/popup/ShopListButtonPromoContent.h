#pragma once

#include "shop/popup/ShopListButtonDefaultContent.h"

namespace quorbel {

// The row of a deal: how many pieces one gets and, struck out beside it, how many one used to get.
class ShopListButtonPromoContent : public ShopListButtonDefaultContent {
 public:
  ShopListButtonPromoContent(ShopRow row, double height, std::string background = "shop_button_promo")
      : ShopListButtonDefaultContent(std::move(row), height, std::move(background)) {}

 protected:
  void addTexts() override;

 private:
  void addFormer(const char* thingName);  // adds the former number, with the picture of this name
};

}  // namespace quorbel
