#include "levels/registerViews.h"

#include "core/MainPopups.h"
#include "core/ViewRegistry.h"
#include "levels/map/MapScreen.h"
#include "shop/RestorePurchasesPopup.h"
#include "shop/buy/ShopBuyPopup.h"
#include "shop/popup/ShopPopup.h"

namespace quorbel {

void registerLevelViews() {
  ViewRegistry::screen(
      {.name = MapScreen::NAME,
       .make = view<MapScreen>,
       .tagAfter = {MainPopups::SETTINGS, MainPopups::HOW_TO_PLAY, MainPopups::FAQ, MainPopups::START_ANEW,
                    ShopPopup::NAME, ShopBuyPopup::NAME, RestorePurchasesPopup::NAME}});
}

}  // namespace quorbel
