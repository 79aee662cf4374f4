#include "social/registerViews.h"

#include "core/ViewRegistry.h"
#include "social/DuelResultScreens.h"
#include "ui/PlaceholderScreen.h"
#include "ui/popups/PlaceholderPopup.h"

namespace quorbel {

void registerSocialViews() {
  ViewRegistry::screen("defiDefenseResultScreen", [] { return make<DefiDefenseResultScreen>(); });
  ViewRegistry::screen("defiAttackResultScreen", [] { return make<DefiAttackResultScreen>(); });
  ViewRegistry::screen("defiAttackWinScreen", [] {
    return make<OutcomeScreen>(
        OutcomeScreen::Words{"label_victoire", "Vous avez pris la place de votre adversaire !"});
  });
  ViewRegistry::screen("defiAttackLoseScreen", [] {
    return make<OutcomeScreen>(
        OutcomeScreen::Words{"label_defaite", "Votre adversaire a conservé sa place."});
  });
  PlaceholderScreen::add({"SelectFriendScreen", "FriendsProfile", "RankingScreen",
                          "defiDefenseCompleteScreen", "defiDefenseWinScreen", "defiDefenseLoseScreen"});
  PlaceholderPopup::add({"InviteFriendPopup", "FacebookConnectPopup", "FBLogoutPopup", "RequestSendPopup",
                         "SelectMultiplayerTypePopup", "GameSearchPopup", "RevengePopup"});
}

}  // namespace quorbel
