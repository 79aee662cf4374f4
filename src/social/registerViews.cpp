#include "social/registerViews.h"

#include "core/ViewRegistry.h"
#include "player/samplePlayer.h"
#include "social/DuelResultScreens.h"
#include "social/connect/FBLogoutPopup.h"
#include "social/connect/FacebookConnectPopup.h"
#include "social/ranking/RankingScreen.h"
#include "ui/PlaceholderScreen.h"
#include "ui/popups/PlaceholderPopup.h"

namespace quorbel {

namespace {

PlayerPtr player() { return samplePlayer("Camille", 14, 1, AvatarBorderEnum::SELF); }

Params defence() { return {{"player", player()}}; }

Params attack() {
  return {{"data", Params{{"player", player()}, {"opponent", samplePlayer("Aurélien D.", 9, 6)}}}};
}

}  // namespace

void registerSocialViews() {
  ViewRegistry::screen({.name = "defiDefenseResultScreen",
                        .make = view<DefiDefenseResultScreen>,
                        .pictures = {"labels_results"},
                        .sample = defence});
  ViewRegistry::screen({.name = "defiAttackResultScreen",
                        .make = view<DefiAttackResultScreen>,
                        .pictures = {"championBackground", "labels_results", "ui_gold"},
                        .sample = attack});
  OutcomeScreen::add("defiAttackWinScreen", Backdrop::WON_DUEL,
                     {"label_victoire",
                      "Vous avez pris la place de votre adversaire !",
                      true,
                      false,
                      {{"openMultiplayerGame", true}}});
  OutcomeScreen::add("defiAttackLoseScreen", Backdrop::LOST_DUEL,
                     {"label_defaite",
                      "Votre adversaire a conservé sa place.",
                      false,
                      false,
                      {{"openMultiplayerGame", true}}});
  PlaceholderScreen::add({"SelectFriendScreen", "FriendsProfile"});
  ViewRegistry::screen({.name = RankingScreen::NAME, .make = view<RankingScreen>, .pictures = {"rankingui"}});
  PlaceholderScreen::add({"defiDefenseCompleteScreen", "defiDefenseWinScreen"}, Backdrop::WON_DUEL);
  PlaceholderScreen::add({"defiDefenseLoseScreen"}, Backdrop::LOST_DUEL);
  ViewRegistry::popup({.name = FacebookConnectPopup::NAME, .make = view<FacebookConnectPopup>});
  ViewRegistry::popup({.name = FBLogoutPopup::NAME, .make = view<FBLogoutPopup>});
  PlaceholderPopup::add({"InviteFriendPopup", "RequestSendPopup", "SelectMultiplayerTypePopup",
                         "GameSearchPopup", "RevengePopup"});
}

}  // namespace quorbel
