#include "server/login/AccountChoice.h"

#include "core/Game.h"
#include "core/NavigationNotes.h"
#include "core/TextsEnum.h"
#include "device/SocialNetwork.h"
#include "server/ApiEnum.h"
#include "server/Services.h"
#include "server/login/InformationPopup.h"
#include "ui/popups/FastLoadingPopup.h"

namespace quorbel {

void AccountChoice::start() {
  Game::loadTextures({this, &AccountChoice::onTextures}, {InformationPopup::TEXTURES});
}

void AccountChoice::onTextures(double progress) {
  if (progress < 1) return;
  sendNotification(ShowPopupNote(
      InformationPopup::NAME, {{"userinfo1", userInfo1_},
                               {"userinfo2", userInfo2_},
                               {"callback", InformationPopup::OnChoice(this, &AccountChoice::onSelected)}}));
  sendNotification(HidePopupNote(FastLoadingPopup::NAME));
}

void AccountChoice::onSelected(const Value& selected, const Value& rejected) {
  const std::string accessToken = SocialNetwork::inst().currentLogin()["accessToken"].text();
  if (accessToken.empty()) return done_({}, selected);
  sendNotification(FastLoadingPopup::note(TextsEnum::CHARGEMENT));
  Services::getInstance().api(ApiEnum::USER_SELECT_PROGRESS,
                              Value::Map{{"selected_user_id", selected["user_id"]},
                                         {"rejected_user_id", rejected["user_id"]},
                                         {"access_token", accessToken}},
                              "POST",
                              {this, [this, selected](const Value& reply) { done_(reply, selected); }});
}

}  // namespace quorbel
