#include "social/gifts/InviteFriendPopup.h"

#include "core/NavigationNotes.h"
#include "server/Services.h"
#include "social/connect/FacebookConnectPopup.h"
#include "social/gifts/RequestSendPopup.h"

namespace quorbel {

void InviteFriendPopup::fill(Column& content) {
  CommonFBPopup::fill(content);
  text_->text("Obtenez davantage de questions\nen demandant de l’aide\nà vos amis Facebook !");
  button_->labelSetup(Value::Map{{"width", 400}, {"fontSize", 32}});
  button_->text("Demander à des amis");
}

void InviteFriendPopup::onButtonClick() {
  if (!Services::getInstance().isFBInit()) return sendNotification(ShowPopupNote(FacebookConnectPopup::NAME));
  sendNotification(ShowPopupNote(RequestSendPopup::NAME));
  if (const auto friends = getElement<BasePopup>(RequestSendPopup::NAME))
    friends->asset()->addEventListener(BasePopup::CLOSE, {this, &InviteFriendPopup::onAsked});
}

void InviteFriendPopup::onAsked() {
  if (const auto friends = getElement<BasePopup>(RequestSendPopup::NAME))
    friends->asset()->removeEventListener(BasePopup::CLOSE, {this, &InviteFriendPopup::onAsked});
  hide();
}

}  // namespace quorbel
