#include "server/login/AccountChoice.h"

#include "core/Game.h"
#include "core/NavigationNotes.h"
#include "core/TextsEnum.h"
#include "device/SocialNetwork.h"
#include "server/ApiEnum.h"
#include "server/Services.h"
#include "server/login/InformationPopup.h"
#include "server/login/ProgressSummary.h"
#include "ui/popups/FastLoadingPopup.h"

namespace quorbel {

// The richer one stands first.
void AccountChoice::start() {
  if (!ProgressSummary::of(userInfo2_).isBehind(ProgressSummary::of(userInfo1_)))
    std::swap(userInfo1_, userInfo2_);
  const std::string choice = identity_->choice();
  if (choice == userInfo1_["user_id"].text()) return onSelected(userInfo1_, userInfo2_);
  if (choice == userInfo2_["user_id"].text()) return onSelected(userInfo2_, userInfo1_);
  if (ProgressSummary::of(userInfo2_).isEmpty()) return onSelected(userInfo1_, userInfo2_);
  Game::loadTextures({this, &AccountChoice::onTextures}, {InformationPopup::TEXTURES});
}

void AccountChoice::onTextures(double progress) {
  if (progress < 1) return;
  sendNotification(
      ShowPopupNote(InformationPopup::NAME,
                    {InformationPopup::USER_INFO1(userInfo1_), InformationPopup::USER_INFO2(userInfo2_),
                     InformationPopup::CALLBACK({this, &AccountChoice::onSelected})}));
  sendNotification(HidePopupNote(FastLoadingPopup::NAME));
}

void AccountChoice::onSelected(const Value& selected, const Value& rejected) {
  const std::string accessToken = SocialNetwork::inst().currentLogin()["accessToken"].text();
  if (accessToken.empty()) return done_({}, selected);
  identity_->choice(selected["user_id"].text());
  sendNotification(FastLoadingPopup::note(TextsEnum::CHARGEMENT));
  Services::getInstance().api(ApiEnum::USER_SELECT_PROGRESS,
                              Value::Map{{"selected_user_id", selected["user_id"]},
                                         {"rejected_user_id", rejected["user_id"]},
                                         {"access_token", accessToken}},
                              "POST",
                              {this, [this, selected](const Value& reply) { done_(reply, selected); }});
}

}  // namespace quorbel
