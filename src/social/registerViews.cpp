#include "social/registerViews.h"

#include "core/ViewRegistry.h"
#include "social/DuelResultScreens.h"
#include "ui/PlaceholderScreen.h"
#include "ui/popups/PlaceholderPopup.h"

namespace quorbel {

void registerSocialViews() {
  ViewRegistry::screen({.name = "defiDefenseResultScreen", .make = view<DefiDefenseResultScreen>});
  ViewRegistry::screen({.name = "defiAttackResultScreen", .make = view<DefiAttackResultScreen>});
  OutcomeScreen::add("defiAttackWinScreen", Backdrop::WON_DUEL,
                     {"label_victoire", "Vous avez pris la place de votre adversaire !"});
  OutcomeScreen::add("defiAttackLoseScreen", Backdrop::LOST_DUEL,
                     {"label_defaite", "Votre adversaire a conservé sa place."});
  PlaceholderScreen::add({"SelectFriendScreen", "FriendsProfile", "RankingScreen"});
  PlaceholderScreen::add({"defiDefenseCompleteScreen", "defiDefenseWinScreen"}, Backdrop::WON_DUEL);
  PlaceholderScreen::add({"defiDefenseLoseScreen"}, Backdrop::LOST_DUEL);
  PlaceholderPopup::add({"InviteFriendPopup", "FacebookConnectPopup", "FBLogoutPopup", "RequestSendPopup",
                         "SelectMultiplayerTypePopup", "GameSearchPopup", "RevengePopup"});
}

}  // namespace quorbel
