#include "shop/registerViews.h"

#include "core/ViewRegistry.h"
#include "server/BonusEnum.h"
#include "server/PurchaseVO.h"
#include "shop/RestorePurchasesPopup.h"
#include "shop/ShopItems.h"
#include "shop/bonus/BonusActivatePopup.h"
#include "shop/buy/ShopBuyPopup.h"
#include "shop/popup/ShopPopup.h"
#include "shop/promo/PromoBuyPopup.h"
#include "ui/popups/FastPurchaseFailPopup.h"

namespace quorbel {

namespace {

constexpr const char* SHEET = "shoplistitems";

Params bonus() {
  const Value theme = Value::Map{{"group", BonusEnum::BGbonus}, {"bonusType", BonusEnum::BTthemeChoose}};
  return {BonusActivatePopup::VO(PurchaseVO::getFromObject(theme))};
}

Params offer() { return {ShopBuyPopup::PURCHASE(ShopItems::packaged().front())}; }

}  // namespace

void registerShopViews() {
  ViewRegistry::popup({.name = BonusActivatePopup::NAME,
                       .make = view<BonusActivatePopup>,
                       .pictures = {SHEET},
                       .sample = bonus});
  ViewRegistry::popup({.name = RestorePurchasesPopup::NAME, .make = view<RestorePurchasesPopup>});
  ViewRegistry::popup({.name = ShopPopup::NAME,
                       .make = view<ShopPopup>,
                       .pictures = {SHEET},
                       .tagAfter = {ShopBuyPopup::NAME, FastPurchaseFailPopup::NAME}});
  ViewRegistry::popup({.name = ShopBuyPopup::NAME,
                       .make = view<ShopBuyPopup>,
                       .pictures = {SHEET},
                       .tagAfter = {FastPurchaseFailPopup::NAME},
                       .sample = offer});
  ViewRegistry::popup({.name = PromoBuyPopup::NAME,
                       .make = view<PromoBuyPopup>,
                       .pictures = {SHEET},
                       .tagAfter = {FastPurchaseFailPopup::NAME},
                       .sample = offer});
}

}  // namespace quorbel
