#include "profile/registerViews.h"

#include "core/ViewRegistry.h"
#include "profile/avatars/RegistrationScreen3Step.h"
#include "profile/credentials/RegistrationScreen2Step.h"
#include "profile/editor/Profile.h"
#include "profile/help/FaqPopup.h"
#include "profile/help/HowToPlayPopup.h"
#include "profile/help/ReinitialisationPopup.h"
#include "profile/signup/FTUELoginPopup.h"
#include "profile/signup/RegistrationScreen1Step.h"

namespace quorbel {

void registerProfileViews() {
  ViewRegistry::screen(
      {.name = RegistrationScreen1Step::NAME,
       .make = view<RegistrationScreen1Step>,
       .pictures = {AvatarScene::PICTURE, "label_inscription", "part1", "part2", "part3"},  // the map follows
       .tag = "Inscription::Accueil_inscription"});
  ViewRegistry::screen({.name = RegistrationScreen3Step::NAME,
                        .make = view<RegistrationScreen3Step>,
                        .pictures = {AvatarScene::PICTURE},
                        .tag = "Profil::Choix_avatar"});
  ViewRegistry::screen({.name = Profile::NAME,
                        .make = view<Profile>,
                        .pictures = {AvatarScene::PICTURE},
                        .tag = "Profil::Accueil_profil"});
  ViewRegistry::screen({.name = RegistrationScreen2Step::NAME,
                        .make = view<RegistrationScreen2Step>,
                        .pictures = {AvatarScene::PICTURE}});
  ViewRegistry::screen({.name = RegistrationScreen4Step::NAME,
                        .make = view<RegistrationScreen4Step>,
                        .pictures = {AvatarScene::PICTURE}});
  ViewRegistry::popup({.name = FaqPopup::NAME, .make = view<FaqPopup>});
  ViewRegistry::popup({.name = ReinitialisationPopup::NAME, .make = view<ReinitialisationPopup>});
  ViewRegistry::popup({.name = HowToPlayPopup::NAME,
                       .make = view<HowToPlayPopup>,
                       .pictures = {"howToPlay", "howToPlay_1", "howToPlay_2"},
                       .tag = "Comment_jouer::Accueil_comment_jouer"});
  ViewRegistry::popup({.name = FTUELoginPopup::NAME, .make = view<FTUELoginPopup>});
}

}  // namespace quorbel
