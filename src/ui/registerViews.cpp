#include "ui/registerViews.h"

#include "core/ViewRegistry.h"
#include "ui/popups/ActivatePopup.h"
#include "ui/popups/BottomPopup.h"
#include "ui/popups/FastFailPopup.h"
#include "ui/popups/FastLoadingPopup.h"
#include "ui/popups/FastPurchaseFailPopup.h"
#include "ui/popups/FastSuccessPopup.h"
#include "ui/popups/RatePopup.h"

namespace quorbel {

namespace {

template <class Popup>
void add() {
  ViewRegistry::popup(Popup::NAME, [] { return make<Popup>(); });
}

}  // namespace

void registerUiViews() {
  add<FastPopup>();
  add<FastLoadingPopup>();
  add<FastSuccessPopup>();
  add<FastFailPopup>();
  add<FastPurchaseFailPopup>();
  add<BottomPopup>();
  add<ActivatePopup>();
  add<RatePopup>();
}

}  // namespace quorbel
