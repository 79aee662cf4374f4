#include "duels/registerViews.h"

#include "core/TextsEnum.h"
#include "core/ViewRegistry.h"
#include "duels/CompareScoresScreen.h"
#include "duels/OutcomeScreen.h"
#include "duels/ThemeScreen.h"
#include "ui/PlaceholderScreen.h"
#include "ui/popups/PlaceholderPopup.h"

namespace quorbel {

namespace {

void addOutcome(const char* name, const OutcomeScreen::Words& words) {
  ViewRegistry::screen(name, [words] { return make<OutcomeScreen>(words); });
}

}  // namespace

void registerDuelViews() {
  ViewRegistry::screen(ThemeScreen::NAME, [] { return make<ThemeScreen>(); });
  ViewRegistry::screen(CompareScoresScreen::NAME, [] { return make<CompareScoresScreen>(); });
  addOutcome("winChampionScreen",
             {"label_victoire", "Vous avez battu le Champion !\n\nLa suite vous attend sur la carte."});
  addOutcome("loseChampionScreen",
             {"label_defaite",
              "Le Champion garde sa place.\n\nAméliorez vos jetons et retentez votre chance !", true});
  addOutcome("WinMissionScreen", {"label_bravo", TextsEnum::BRAVO_MISSION});
  addOutcome("LoseMissionScreen", {"label_perdu", TextsEnum::LOSE_MISSION, true});
  PlaceholderScreen::add({"ChampionScoreScreen"});
  PlaceholderPopup::add({"MissionFirstTimePopup", "MissionInfoPopup", "MissionSkipPopup"});
}

}  // namespace quorbel
