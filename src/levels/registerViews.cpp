#include "levels/registerViews.h"

#include "core/ViewRegistry.h"
#include "levels/map/MapScreen.h"

namespace quorbel {

void registerLevelViews() {
  ViewRegistry::screen({.name = MapScreen::NAME,
                        .make = view<MapScreen>,
                        .tagAfter = {"SettingsPanel", "ShopPopup", "FaqPopup", "ReinitialisationPopup",
                                     "RestorePurchasesPopup", "HowToPlayPopup", "ShopBuyPopup"}});
}

}  // namespace quorbel
