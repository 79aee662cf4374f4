#include "duels/registerViews.h"

#include "core/TextsEnum.h"
#include "core/ViewRegistry.h"
#include "duels/CompareScoresScreen.h"
#include "duels/OutcomeScreen.h"
#include "duels/ThemeScreen.h"
#include "player/samplePlayer.h"
#include "ui/PlaceholderScreen.h"
#include "ui/popups/PlaceholderPopup.h"

namespace quorbel {

namespace {

PlayerPtr champion() { return samplePlayer("Huguette Bonbec", 11, 4, AvatarBorderEnum::CHAMPION); }

Params themes() {
  const std::vector<ThemeVO> offered{{1, "Cinéma d’aventure"}, {2, "Merveilles de la nature"}};
  return {{"data", Params{{"themes", offered}, {"playerSelectedIndex", 0}, {"champion", champion()}}}};
}

Params scores() {
  return {{"player1", samplePlayer("Camille", 14, 1, AvatarBorderEnum::SELF)}, {"player2", champion()}};
}

}  // namespace

void registerDuelViews() {
  ViewRegistry::screen({.name = ThemeScreen::NAME, .make = view<ThemeScreen>, .sample = themes});
  ViewRegistry::screen(
      {.name = CompareScoresScreen::NAME, .make = view<CompareScoresScreen>, .sample = scores});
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
