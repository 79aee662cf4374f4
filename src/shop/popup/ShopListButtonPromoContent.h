#pragma once

#include "shop/popup/ShopListButtonDefaultContent.h"

namespace quorbel {

// A deal: so many, instead of so many.
class ShopListButtonPromoContent : public ShopListButtonDefaultContent {
 public:
  explicit ShopListButtonPromoContent(ShopRow row, std::string background = "shop_button_promo")
      : ShopListButtonDefaultContent(std::move(row), std::move(background)) {}

 protected:
  void addTexts() override;
};

}  // namespace quorbel
