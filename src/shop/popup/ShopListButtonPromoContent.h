#pragma once

#include "shop/popup/ShopListButtonDefaultContent.h"

namespace quorbel {

// A deal: so many, instead of so many.
class ShopListButtonPromoContent : public ShopListButtonDefaultContent {
 public:
  static constexpr double HEIGHT = 200;
  explicit ShopListButtonPromoContent(ShopRow row, std::string background = "shop_button_promo")
      : ShopListButtonDefaultContent(std::move(row), std::move(background), 172) {}

 protected:
  void addTexts() override;
};

}  // namespace quorbel
