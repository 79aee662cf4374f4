#include "profile/registerViews.h"

#include "ui/PlaceholderPopup.h"
#include "ui/PlaceholderScreen.h"

namespace quorbel {

void registerProfileViews() {
  PlaceholderScreen::add({"RegistrationScreen1Step", "RegistrationScreen2Step", "Avatars",
                          "RegistrationScreen4Step", "Profile"});
  PlaceholderPopup::add({"FaqPopup", "ReinitialisationPopup", "HowToPlayPopup"});
}

}  // namespace quorbel
