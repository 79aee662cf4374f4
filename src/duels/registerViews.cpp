#include "duels/registerViews.h"

#include "core/TextsEnum.h"
#include "core/ViewRegistry.h"
#include "duels/results/LoseChampionScreen.h"
#include "duels/results/OutcomeScreen.h"
#include "duels/results/WinChampionScreen.h"
#include "duels/scores/CompareScoresScreen.h"
#include "duels/themes/ThemeScreen.h"
#include "notes/GameTypeEnum.h"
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

Params won(int gameType) {
  return {{"data", Params{{"gameType", gameType},
                          {"player", samplePlayer("Camille", 14, 1, AvatarBorderEnum::SELF)},
                          {"player2", champion()}}}};
}

Params lost(int gameType) {
  return {{"data", Params{{"gameType", gameType}, {"player", champion()}, {"player2", champion()}}}};
}

}  // namespace

void registerDuelViews() {
  ViewRegistry::screen({.name = ThemeScreen::NAME, .make = view<ThemeScreen>, .sample = themes});
  ViewRegistry::screen(
      {.name = CompareScoresScreen::NAME, .make = view<CompareScoresScreen>, .sample = scores});
  ViewRegistry::screen({.name = WinChampionScreen::NAME,
                        .make = view<WinChampionScreen>,
                        .pictures = {"labels_results"},
                        .backdrop = Backdrop::WON,
                        .tagAfter = {"ShopBuyPopup"},
                        .sample = [] { return won(GameTypeEnum::CHAMPION); }});
  ViewRegistry::screen({.name = LoseChampionScreen::NAME,
                        .make = view<LoseChampionScreen>,
                        .pictures = {"labels_results"},
                        .backdrop = Backdrop::LOST_SEAT,
                        .tagAfter = {"ShopBuyPopup"},
                        .sample = [] { return lost(GameTypeEnum::CHAMPION); }});
  OutcomeScreen::add("WinMissionScreen", Backdrop::WON, {"label_bravo", TextsEnum::BRAVO_MISSION, true});
  OutcomeScreen::add("LoseMissionScreen", Backdrop::LOST,
                     {"label_perdu", TextsEnum::LOSE_MISSION, false, true});
  PlaceholderScreen::add({"ChampionScoreScreen"});
  PlaceholderPopup::add({"MissionFirstTimePopup", "MissionInfoPopup", "MissionSkipPopup"});
}

}  // namespace quorbel
