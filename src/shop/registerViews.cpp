#include "shop/registerViews.h"

#include "core/ViewRegistry.h"
#include "server/BonusEnum.h"
#include "server/PurchaseVO.h"
#include "shop/RestorePurchasesPopup.h"
#include "shop/bonus/BonusActivatePopup.h"
#include "ui/popups/PlaceholderPopup.h"

namespace quorbel {

namespace {

Params bonus() {
  const Value theme = Value::Map{{"group", BonusEnum::BGbonus}, {"bonusType", BonusEnum::BTthemeChoose}};
  return {{"vo", PurchaseVO::getFromObject(theme)}};
}

}  // namespace

void registerShopViews() {
  ViewRegistry::popup({.name = BonusActivatePopup::NAME, .make = view<BonusActivatePopup>, .sample = bonus});
  ViewRegistry::popup({.name = RestorePurchasesPopup::NAME, .make = view<RestorePurchasesPopup>});
  PlaceholderPopup::add({"ShopPopup", "ShopBuyPopup", "PromoBuyPopup"});
}

}  // namespace quorbel
