#include "social/registerViews.h"

#include "core/ViewRegistry.h"
#include "player/samplePlayer.h"
#include "social/DuelResultScreens.h"
#include "social/connect/FBLogoutPopup.h"
#include "social/connect/FacebookConnectPopup.h"
#include "social/friends/FriendsProfile.h"
#include "social/friends/SelectFriendScreen.h"
#include "social/gifts/InviteFriendPopup.h"
#include "social/gifts/RequestSendPopup.h"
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

Params friendly() {
  const auto user = make<RemoteUserInfo>();
  user->name("Camille Moreau");
  user->avatarStr(Constants::AVATARS[5]);
  return {{"data", Params{{"remoteUser", user}}}};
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
  ViewRegistry::screen({.name = SelectFriendScreen::NAME, .make = view<SelectFriendScreen>});
  ViewRegistry::screen({.name = FriendsProfile::NAME,
                        .make = view<FriendsProfile>,
                        .pictures = {AvatarScene::PICTURE},
                        .sample = friendly});
  ViewRegistry::screen({.name = RankingScreen::NAME, .make = view<RankingScreen>, .pictures = {"rankingui"}});
  PlaceholderScreen::add({"defiDefenseCompleteScreen", "defiDefenseWinScreen"}, Backdrop::WON_DUEL);
  PlaceholderScreen::add({"defiDefenseLoseScreen"}, Backdrop::LOST_DUEL);
  ViewRegistry::popup({.name = FacebookConnectPopup::NAME, .make = view<FacebookConnectPopup>});
  ViewRegistry::popup({.name = FBLogoutPopup::NAME, .make = view<FBLogoutPopup>});
  ViewRegistry::popup({.name = InviteFriendPopup::NAME, .make = view<InviteFriendPopup>});
  ViewRegistry::popup({.name = RequestSendPopup::NAME,
                       .make = view<RequestSendPopup>,
                       .pictures = {RequestSendPopup::LABEL_SEND, RequestSendPopup::LABEL_REQUEST}});
  PlaceholderPopup::add({"SelectMultiplayerTypePopup", "GameSearchPopup", "RevengePopup"});
}

}  // namespace quorbel
