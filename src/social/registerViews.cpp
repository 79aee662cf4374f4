/*
 * Enters views in ViewRegistry under their NAME, each with the function that makes it and, where
 * given, the names of its pictures. The views of duel entry and duel results are left to two
 * functions of their own, so that a single call of registerSocialViews() covers them too.
 */
#include "social/registerViews.h"

#include "core/Constants.h"
#include "core/ViewRegistry.h"
#include "social/connect/FBLogoutPopup.h"
#include "social/connect/FacebookConnectPopup.h"
#include "social/entry/registerViews.h"
#include "social/friends/FriendsProfile.h"
#include "social/friends/SelectFriendScreen.h"
#include "social/gifts/InviteFriendPopup.h"
#include "social/gifts/RequestSendPopup.h"
#include "social/ranking/RankingScreen.h"
#include "social/results/registerViews.h"

namespace quorbel {

namespace {

// Makes a new user at each call, so callers don't share one. The index 5 needs AVATARS to have at
// least six entries.
Params friendly() {
  const auto user = make<RemoteUserInfo>();
  user->name("Camille Moreau");
  user->avatarStr(Constants::AVATARS[5]);
  return {FriendsProfile::DATA({FriendsProfile::REMOTE_USER(user)})};
}

}  // namespace

void registerSocialViews() {
  registerDuelEntryViews();
  registerDuelResultViews();
  ViewRegistry::screen(
      {.name = SelectFriendScreen::NAME,
       .make = view<SelectFriendScreen>,
       .pictures = {FreeArmchair::PICTURE, FreeArmchair::CHAIRS, DuelStage::SIGN, DuelStage::PODIUM}});
  // The field sample gets the function itself: registering the view makes no user yet.
  ViewRegistry::screen({.name = FriendsProfile::NAME,
                        .make = view<FriendsProfile>,
                        .pictures = {DressingRoom::PICTURE, DressingRoom::MIRROR},
                        .sample = friendly});
  // The screen's list carries a Podium, so the pictures named by Podium's constants are listed
  // here too.
  ViewRegistry::screen({.name = RankingScreen::NAME,
                        .make = view<RankingScreen>,
                        .pictures = {"rankingui", Podium::PICTURE, Podium::SIGN}});
  ViewRegistry::popup({.name = FacebookConnectPopup::NAME, .make = view<FacebookConnectPopup>});
  ViewRegistry::popup({.name = FBLogoutPopup::NAME,
                       .make = view<FBLogoutPopup>,
                       .pictures = {FBLogoutPopup::HE, FBLogoutPopup::SHE}});
  ViewRegistry::popup({.name = InviteFriendPopup::NAME, .make = view<InviteFriendPopup>});
  ViewRegistry::popup({.name = RequestSendPopup::NAME,
                       .make = view<RequestSendPopup>,
                       .pictures = {RequestSendPopup::LABEL_SEND, RequestSendPopup::LABEL_REQUEST}});
}

}  // namespace quorbel
