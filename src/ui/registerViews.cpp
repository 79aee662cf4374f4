#include "ui/registerViews.h"

#include "core/ViewRegistry.h"
#include "ui/ActivatePopup.h"
#include "ui/BottomPopup.h"
#include "ui/FastFailPopup.h"
#include "ui/FastLoadingPopup.h"
#include "ui/FastPurchaseFailPopup.h"
#include "ui/FastSuccessPopup.h"
#include "ui/RatePopup.h"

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
