/*
 * Registers the screens of a duel, from the choice of themes through the scores to victory or
 * defeat, and then the views of missions. Each entry joins a name and a maker to the pictures, the
 * backdrop and a sample of parameters. The samples share two invented players, so the screens show
 * the same pair throughout. The helper functions return the parameters in the shape that each
 * screen takes, either wrapped in DATA or directly.
 */
#include "duels/registerViews.h"

#include "core/GameTypeEnum.h"
#include "core/ViewRegistry.h"
#include "duels/DuelParams.h"
#include "duels/missions/registerViews.h"
#include "duels/results/LoseChampionScreenCustomFTUE.h"
#include "duels/results/WinChampionScreenCustomFTUE.h"
#include "duels/scores/ChampionScoreScreen.h"
#include "duels/scores/CompareScoresScreen.h"
#include "duels/themes/ThemeScreen.h"
#include "player/samplePlayer.h"
#include "shop/buy/ShopBuyPopup.h"

namespace quorbel {

namespace {

PlayerPtr player() { return samplePlayer("Camille", 14, 1, AvatarBorderEnum::SELF); }
PlayerPtr champion() { return samplePlayer("Léo Ricochet", 11, 4, AvatarBorderEnum::CHAMPION); }

Params themes() {
  const std::vector<ThemeVO> offered{
      {1, "Cinéma d’aventure"}, {2, "Merveilles de la nature"}, {3, "Sports"}, {4, "Mythes et légendes"}};
  // The selected indexes are positions, not ids: the ids run from 1 to 4, so 0 would match none of
  // them. Both must stay within the list above if it gets shorter.
  return {ThemeScreen::DATA({ThemeScreen::THEMES(offered), ThemeScreen::PLAYER_INFO(player()),
                             ThemeScreen::CHAMPION(champion()), DuelParams::PLAYER_SELECTED_INDEX(0),
                             DuelParams::OPPONENT_SELECTED_INDEX(2),
                             DuelParams::GAME_TYPE(GameTypeEnum::CHAMPION)})};
}

Params honour() {
  // The one player given here is the opponent, since this screen is about the champion.
  return {ChampionScoreScreen::DATA(
      {DuelParams::OPPONENT(champion()), DuelParams::GAME_TYPE(GameTypeEnum::CHAMPION)})};
}

Params scores() {
  // These parameters stand at the top level, not inside DATA as in the other samples.
  return {DuelParams::PLAYER1(player()), DuelParams::PLAYER2(champion()),
          DuelParams::GAME_TYPE(GameTypeEnum::CHAMPION)};
}

// PLAYER is whoever has won and PLAYER2 is the champion in either case. After a defeat, both
// therefore describe the champion.
Params ended(const PlayerPtr& winner) {
  return {BaseScreen::DATA({DuelParams::GAME_TYPE(GameTypeEnum::CHAMPION), DuelParams::PLAYER(winner),
                            DuelParams::PLAYER2(champion())})};
}

}  // namespace

void registerDuelViews() {
  ViewRegistry::screen(
      {.name = ThemeScreen::NAME,
       .make = view<ThemeScreen>,
       .pictures = {"championBackground", "themes", "themes_background_art", "bonus_icon_AVousLHonneur",
                    "bonus_icon_CestMoiQuiDecide", "bonus_star", "shop_redCircle"},
       .backdrop = Backdrop::DUEL,
       .sample = themes});
  ViewRegistry::screen({.name = ChampionScoreScreen::NAME,
                        .make = view<ChampionScoreScreen>,
                        .pictures = {"championBackground", "computer"},
                        .backdrop = Backdrop::ON_AIR,
                        .sample = honour});
  ViewRegistry::screen({.name = CompareScoresScreen::NAME,
                        .make = view<CompareScoresScreen>,
                        .pictures = {"championBackground", "labels_results", "computer"},
                        .backdrop = Backdrop::ON_AIR,
                        .sample = scores});
  // The sample is a lambda because ended() needs to be told the winner; themes, honour and scores
  // take no argument and are passed as they are.
  ViewRegistry::screen({.name = WinChampionScreen::NAME,
                        .make = view<WinChampionScreen>,
                        .pictures = {"labels_results"},
                        .backdrop = Backdrop::WON,
                        .tagAfter = {ShopBuyPopup::NAME},
                        .sample = [] { return ended(player()); }});
  ViewRegistry::screen({.name = LoseChampionScreen::NAME,
                        .make = view<LoseChampionScreen>,
                        .pictures = {"labels_results"},
                        .backdrop = Backdrop::LOST_SEAT,
                        .tagAfter = {ShopBuyPopup::NAME},
                        .sample = [] { return ended(champion()); }});
  // This entry and the next repeat the two above except for name and class, so a change to
  // pictures, backdrop or tagAfter usually belongs in both variants.
  ViewRegistry::screen({.name = WinChampionScreenCustomFTUE::NAME,
                        .make = view<WinChampionScreenCustomFTUE>,
                        .pictures = {"labels_results"},
                        .backdrop = Backdrop::WON,
                        .tagAfter = {ShopBuyPopup::NAME},
                        .sample = [] { return ended(player()); }});
  ViewRegistry::screen({.name = LoseChampionScreenCustomFTUE::NAME,
                        .make = view<LoseChampionScreenCustomFTUE>,
                        .pictures = {"labels_results"},
                        .backdrop = Backdrop::LOST_SEAT,
                        .tagAfter = {ShopBuyPopup::NAME},
                        .sample = [] { return ended(champion()); }});
  // The views of missions come along here, so one call of registerDuelViews() is enough for both
  // groups.
  registerMissionViews();
}

}  // namespace quorbel
