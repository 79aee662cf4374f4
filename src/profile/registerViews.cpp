#include "profile/registerViews.h"

#include "core/ViewRegistry.h"
#include "profile/RegistrationScreen1Step.h"
#include "ui/PlaceholderScreen.h"
#include "ui/popups/PlaceholderPopup.h"

namespace quorbel {

void registerProfileViews() {
  ViewRegistry::screen({.name = RegistrationScreen1Step::NAME, .make = view<RegistrationScreen1Step>});
  PlaceholderScreen::add({"RegistrationScreen2Step", "Avatars", "RegistrationScreen4Step", "Profile"});
  PlaceholderPopup::add({"FaqPopup", "ReinitialisationPopup", "HowToPlayPopup"});
}

}  // namespace quorbel
