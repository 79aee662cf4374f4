#include "social/friends/FriendDataVO.h"

#include "core/Controller.h"
#include "core/NavigationNotes.h"
#include "core/TextsEnum.h"
#include "notes/GameNotes.h"
#include "notes/GameTypeEnum.h"
#include "player/UserInfo.h"
#include "social/MultiplayerManager.h"
#include "social/friends/FriendsProfile.h"
#include "ui/popups/FastPurchaseFailPopup.h"

namespace quorbel {

void FriendDataVO::doAction() {
  auto& controller = Controller::getInstance();
  if (user_->userID().empty() || !user_->canPlayMultiplayer())
    return controller.deliver(ShowPopupNote(FastPurchaseFailPopup::NAME,
                                            {{"text", std::string(TextsEnum::START_FRIEND_DEFI_ERROR)}}));
  MultiplayerManager::getInstance().startDefiDefense(UserInfo::instance(), user_);
  controller.deliver(StartGameNote(GameTypeEnum::DEFI_DEFENSE, 0, 0));
}

void FriendDataVO::openProfile() {
  Controller::getInstance().deliver(
      ShowScreenNote(FriendsProfile::NAME, {{"data", Params{{"remoteUser", user_}}}}));
}

}  // namespace quorbel
