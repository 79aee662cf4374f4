#include "profile/registerViews.h"

#include "core/ViewRegistry.h"
#include "profile/RegistrationScreen1Step.h"
#include "profile/help/FaqPopup.h"
#include "profile/help/HowToPlayPopup.h"
#include "profile/help/ReinitialisationPopup.h"
#include "ui/PlaceholderScreen.h"

namespace quorbel {

void registerProfileViews() {
  ViewRegistry::screen({.name = RegistrationScreen1Step::NAME, .make = view<RegistrationScreen1Step>});
  PlaceholderScreen::add({"RegistrationScreen2Step", "Avatars", "RegistrationScreen4Step", "Profile"});
  ViewRegistry::popup({.name = FaqPopup::NAME, .make = view<FaqPopup>});
  ViewRegistry::popup({.name = ReinitialisationPopup::NAME, .make = view<ReinitialisationPopup>});
  ViewRegistry::popup({.name = HowToPlayPopup::NAME,
                       .make = view<HowToPlayPopup>,
                       .pictures = {"howToPlay", "howToPlay_1", "howToPlay_2"},
                       .tag = "Comment_jouer::Accueil_comment_jouer"});
}

}  // namespace quorbel
