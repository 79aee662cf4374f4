#include "social/registerViews.h"

#include "ui/PlaceholderPopup.h"
#include "ui/PlaceholderScreen.h"

namespace quorbel {

void registerSocialViews() {
  PlaceholderScreen::add({"SelectFriendScreen", "FriendsProfile", "RankingScreen", "defiDefenseResultScreen",
                          "defiDefenseCompleteScreen", "defiDefenseWinScreen", "defiDefenseLoseScreen",
                          "defiAttackResultScreen", "defiAttackWinScreen", "defiAttackLoseScreen"});
  PlaceholderPopup::add({"InviteFriendPopup", "FacebookConnectPopup", "FBLogoutPopup", "RequestSendPopup",
                         "SelectMultiplayerTypePopup", "GameSearchPopup", "RevengePopup"});
}

}  // namespace quorbel
