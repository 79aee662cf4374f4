/*
 * Fills the ViewRegistry with popups, each entry joining a name to a factory that makes the popup.
 * Three entries also carry sample parameters, for popups whose content comes from outside.
 */
#include "ui/registerViews.h"

#include "core/Constants.h"
#include "core/ViewRegistry.h"
#include "ui/popups/ActivatePopup.h"
#include "ui/popups/BottomPopup.h"
#include "ui/popups/FastFailPopup.h"
#include "ui/popups/FastLoadingPopup.h"
#include "ui/popups/FastPurchaseFailPopup.h"
#include "ui/popups/FastSuccessPopup.h"
#include "ui/popups/RatePopup.h"

namespace quorbel {

void registerUiViews() {
  // A FastPopup made without arguments has an empty text, so the sample supplies one.
  ViewRegistry::popup({.name = FastPopup::NAME, .make = view<FastPopup>, .sample = [] {
                         return Params{FastPopup::TEXT("Votre demande est partie.")};
                       }});
  ViewRegistry::popup({.name = FastLoadingPopup::NAME, .make = view<FastLoadingPopup>});
  // This NAME hides the one inherited from FastPopup. A subclass without its own would be
  // registered under its parent's name.
  ViewRegistry::popup({.name = FastSuccessPopup::NAME, .make = view<FastSuccessPopup>});
  ViewRegistry::popup({.name = FastFailPopup::NAME, .make = view<FastFailPopup>});
  ViewRegistry::popup({.name = FastPurchaseFailPopup::NAME, .make = view<FastPurchaseFailPopup>});
  ViewRegistry::popup(
      {.name = BottomPopup::NAME, .make = view<BottomPopup>, .sample = [] {
         return Params{BottomPopup::TEXT(Constants::ALREADY_ALL_FULL_TOKEN_TEXT), BottomPopup::STAYS(2100)};
       }});
  ViewRegistry::popup({.name = ActivatePopup::NAME, .make = view<ActivatePopup>, .sample = [] {
                         return Params{ActivatePopup::ICON_TEXTURE_NAME("logo_mini"),
                                       ActivatePopup::LABEL_TEXTURE_NAME("label_champion"),
                                       ActivatePopup::STAYS(3000)};
                       }});
  // The registered name is "RatingPopup", which differs from the class name, so look it up by
  // NAME.
  ViewRegistry::popup({.name = RatePopup::NAME, .make = view<RatePopup>});
}

}  // namespace quorbel
