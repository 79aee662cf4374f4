#include "duels/registerViews.h"

#include "core/TextsEnum.h"
#include "core/ViewRegistry.h"
#include "duels/CompareScoresScreen.h"
#include "duels/OutcomeScreen.h"
#include "duels/ThemeScreen.h"
#include "ui/PlaceholderScreen.h"
#include "ui/popups/PlaceholderPopup.h"

namespace quorbel {

void registerDuelViews() {
  ViewRegistry::screen({.name = ThemeScreen::NAME, .make = view<ThemeScreen>});
  ViewRegistry::screen({.name = CompareScoresScreen::NAME, .make = view<CompareScoresScreen>});
  OutcomeScreen::add(
      "winChampionScreen", Backdrop::WON,
      {"label_victoire", "Vous avez battu le Champion !\n\nLa suite vous attend sur la carte."});
  OutcomeScreen::add(
      "loseChampionScreen", Backdrop::LOST_SEAT,
      {"label_defaite", "Le Champion garde sa place.\n\nAméliorez vos jetons et retentez votre chance !",
       true});
  OutcomeScreen::add("WinMissionScreen", Backdrop::WON, {"label_bravo", TextsEnum::BRAVO_MISSION});
  OutcomeScreen::add("LoseMissionScreen", Backdrop::LOST, {"label_perdu", TextsEnum::LOSE_MISSION, true});
  PlaceholderScreen::add({"ChampionScoreScreen"});
  PlaceholderPopup::add({"MissionFirstTimePopup", "MissionInfoPopup", "MissionSkipPopup"});
}

}  // namespace quorbel
