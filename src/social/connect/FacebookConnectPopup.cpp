#include "social/connect/FacebookConnectPopup.h"

#include "core/NavigationNotes.h"
#include "server/Services.h"
#include "server/login/ServiceFBNote.h"
#include "social/connect/FBLogoutPopup.h"
#include "stage/Stage.h"

namespace quorbel {

namespace {
constexpr const char* STATES_BUTTON[] = {"Connexion", "Déconnexion"};
constexpr const char* STATES_TEXT[] = {"Regardez ce que vos amis font,\nconnectez-vous à Facebook !",
                                       "Se déconnecter de Facebook."};
constexpr double BEFORE_LOGOUT = 0.25;  // seconds: this one has nearly gone
}  // namespace

void FacebookConnectPopup::initializeContent() {
  CommonFBPopup::initializeContent();
  state(STATE_CONNECT);
  listen([this](const ServiceFBNote& note) { state(note.inited ? STATE_DISCONNECT : STATE_CONNECT); });
}

void FacebookConnectPopup::state(int v) {
  _state = v;
  button_->text(STATES_BUTTON[v]);
  text(_customText.empty() ? STATES_TEXT[v] : _customText);
}

void FacebookConnectPopup::data(Params value) {
  CommonFBPopup::data(std::move(value));
  _customText = _data.get(TEXT, _customText);
}

void FacebookConnectPopup::addedToStageHandler() {
  state(Services::getInstance().isFBInit() ? STATE_DISCONNECT : STATE_CONNECT);
  CommonFBPopup::addedToStageHandler();
}

void FacebookConnectPopup::hide() {
  _customText.clear();
  CommonFBPopup::hide();
}

void FacebookConnectPopup::onButtonClick() {
  const int now = _state;
  hide();
  if (now == STATE_CONNECT) return Services::getInstance().loginToFB();
  Stage::current()->clock()->delayCall(
      {this, [this] { sendNotification(ShowPopupNote(FBLogoutPopup::NAME)); }}, BEFORE_LOGOUT);
}

}  // namespace quorbel
