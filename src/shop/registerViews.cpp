#include "shop/registerViews.h"

#include "ui/popups/PlaceholderPopup.h"

namespace quorbel {

void registerShopViews() {
  PlaceholderPopup::add(
      {"ShopPopup", "ShopBuyPopup", "PromoBuyPopup", "BonusActivatePopup", "RestorePurchasesPopup"});
}

}  // namespace quorbel
