#include "server/Login.h"

#include <algorithm>

#include "core/Config.h"
#include "core/Logger.h"
#include "core/NavigationNotes.h"
#include "core/SOEnum.h"
#include "core/TextsEnum.h"
#include "credits/RemoveMultiplayerNewsNote.h"
#include "server/ApiEnum.h"
#include "server/IdentityLinks.h"
#include "server/ServiceFBNote.h"
#include "server/Services.h"
#include "server/StatisticManager.h"
#include "stage/Stage.h"
#include "ui/FastLoadingPopup.h"
#include "ui/FastPurchaseFailPopup.h"
#include "ui/FastSuccessPopup.h"

namespace quorbel {

namespace {

constexpr const char* TAG = "[Login]";
constexpr double ACCOUNT_DELAY = 2;  // seconds
constexpr int STALE_LOGIN = 401, STALE_LOGINS_ALLOWED = 1;
const std::vector<std::string> FB_PERMISSIONS{"email", "public_profile", "user_friends"};

}  // namespace

Login::Login(Services& services) : services_(services), repository_(SOEnum::LOGIN_SO_NAME, true) {}

void Login::build() {
  const Value stored = repository_.load();
  token_ = stored["token"].text();
  if (stored.has("user_id")) updateUserID(stored["user_id"].text());
  state_ = State(std::clamp<int>(int(stored["state"].integer()), NOBODY, SOCIAL));
}

void Login::save() {
  repository_.save(Value::Map{{"token", token_}, {"user_id", user_id_}, {"state", int(state_)}});
}

void Login::updateUserID(const std::string& id) {
  user_id_ = id;
  if (const auto& changed = IdentityLinks::inst().userIDChanged) changed(id);
}

int Login::getLoginStatus() const {
  const auto& hasData = IdentityLinks::inst().playerHasData;
  if (!hasData || !hasData()) return S_NOT_LOGGED_IN;
  return isFBInit_ ? S_LOGGED_IN_FACEBOOK : S_LOGGED_IN_LOCAL;
}

void Login::updateProfileStatus() { StatisticManager::instance().profileStatus = getLoginStatus(); }

// ---- start-up

void Login::init() {
  SocialNetwork::inst().init(Config::setting("social.appId"), {this, &Login::onSocialNetwork});
}

void Login::onSocialNetwork(const SocialNetwork::Answer& answer) {
  if (!answer.failure.isNull() || (!answer.login.isNull() && state_ != SOCIAL)) {
    logout();
  } else if (!answer.login.isNull()) {
    if (const auto& setInfo = IdentityLinks::inst().setPlayerInfo) setInfo(answer.login, true);
  }
  checkFBloginStatus();
}

void Login::checkFBloginStatus() {
  isFBInit_ = !SocialNetwork::inst().currentLogin()["accessToken"].text().empty();
  updateProfileStatus();
  if (Services::isOnline() && isFBInit_ && state_ != SOCIAL) {
    loginToBackend(false);
  } else {
    sendNotification(ServiceFBNote(Value::Map{{"inited", Services::isOnline() && isFBInit_}}));
  }
}

// ---- the anonymous user

bool Login::initUserID() {
  if (!user_id_.empty()) return true;
  requestForUserID();
  return false;
}

void Login::requestForUserID(Reply callback) {
  if (callback) waiting_.push_back(std::move(callback));
  if (userIDRequestRuns_) return;
  userIDRequestRuns_ = true;
  services_.apiWithoutToken(ApiEnum::USER_GET_FREE_USER_ID, {}, "GET", {this, &Login::onUserID});
}

void Login::onUserID(const Value& reply) {
  if (reply.has("error")) {
    Logger::logToFile(TAG, "no anonymous user:", reply["error"].text(reply["error"]["message"].text()));
  } else if (reply["data"].isMap()) {
    token_ = reply["data"]["token"].text();
    updateUserID(reply["data"]["id"].text());
    if (hasAuthToken()) state_ = ANONYMOUS;
    save();
  }
  while (!waiting_.empty()) {
    const Reply next = std::move(waiting_.back());
    waiting_.pop_back();
    next(reply);
  }
  userIDRequestRuns_ = false;
}

// ---- the social network

void Login::loginToFB(SocialNetwork::OnAnswer callback) {
  loginCallback_ = std::move(callback);
  staleLogins_ = 0;
  askSocialNetwork();
}

void Login::askSocialNetwork() {
  fbLoginInProgress = true;
  SocialNetwork::inst().login(FB_PERMISSIONS, {this, &Login::handleLogin});
}

void Login::handleLogin(const SocialNetwork::Answer& answer) {
  fbLoginInProgress = false;
  if (!answer.login.isNull()) {
    isFBInit_ = true;
    const auto& links = IdentityLinks::inst();
    if (links.registrationCompleted) links.registrationCompleted("Facebook");
    if (links.setPlayerInfo) links.setPlayerInfo(answer.login, false);
    updateProfileStatus();
    std::exchange(loginCallback_, nullptr)(answer);
    loginToBackend(true);
  } else if (answer.failure["code"].integer() == STALE_LOGIN && staleLogins_++ < STALE_LOGINS_ALLOWED) {
    fbLogout();
    askSocialNetwork();
  } else if (!answer.failure.isNull()) {
    Logger::logToFile(TAG, "social login failed:", answer.failure["code"].text(),
                      answer.failure["message"].text());
    showConnectionFailure();
    std::exchange(loginCallback_, nullptr)(answer);
    sendNotification(ServiceFBNote(Value::Map{{"inited", false}, {"error", "SERVICE_ERROR"}}));
    SocialNetwork::inst().logout();
  }
}

void Login::showConnectionFailure() {
  sendNotification(HidePopupNote(FastLoadingPopup::NAME));
  sendNotification(
      ShowPopupNote(FastPurchaseFailPopup::NAME, {{"text", std::string(TextsEnum::FB_LOGIN_FAIL)}}));
}

void Login::fbLogout() {
  SocialNetwork::inst().logout();
  isFBInit_ = false;
  updateProfileStatus();
  sendNotification(ServiceFBNote(Value::Map{{"inited", false}}));
  state_ = ANONYMOUS;
  save();
}

void Login::logout(Reply callback) {
  fbLogout();
  callback(Value::Map{{"data", true}});
}

void Login::reinit() {
  sendNotification(RemoveMultiplayerNewsNote::all(true));
  logout();
  updateUserID("");
  token_.clear();
  state_ = NOBODY;
  repository_.clear();
  requestForUserID();
}

// ---- the server's side of a social login

void Login::loginToBackend(bool showPopup) {
  if (backendLoginRuns_) return;
  if (state_ == SOCIAL) return defaultLoginHandler(Value::Map{{"token", token_}}, showPopup);
  if (showPopup) {
    sendNotification(ShowPopupNote(FastLoadingPopup::NAME, {{"text", std::string(TextsEnum::CHARGEMENT)}}));
  }
  backendLoginRuns_ = true;
  const Value data = Value::Map{{"access_token", SocialNetwork::inst().currentLogin()["accessToken"]},
                                {"user_id", user_id_}};
  services_.apiWithoutToken(
      ApiEnum::USER_FBLOGIN, data, "POST",
      {this, [this, showPopup](const Value& reply) { onBackendLogin(reply, showPopup); }});
}

void Login::onBackendLogin(const Value& reply, bool showPopup) {
  const Value& data = reply["data"];
  backendLoginRuns_ = false;
  if (reply.has("error")) {
    fbLogout();
    showConnectionFailure();
    sendNotification(ServiceFBNote(Value::Map{{"inited", false}, {"message", "SERVICE_ERROR"}}));
  } else if (!data["token"].text().empty()) {
    defaultLoginHandler(data, showPopup);
  } else if (data["userInfo1"].isMap() && data["userInfo2"].isMap()) {
    save();
    backendLoginRuns_ = true;
    choice_ = make<AccountChoice>(data["userInfo1"], data["userInfo2"],
                                  AccountChoice::OnChosen(this, &Login::onAccountChosen));
    choice_->start();
  } else {
    save();
    errorLoginHandler();
  }
}

void Login::defaultLoginHandler(const Value& data, bool showPopup) {
  sendNotification(HidePopupNote(FastLoadingPopup::NAME));
  token_ = data["token"].text();
  if (data.has("user_id")) updateUserID(data["user_id"].text());
  state_ = SOCIAL;
  save();
  const auto& links = IdentityLinks::inst();
  if (links.savePlayer) links.savePlayer();
  if (showPopup) {
    showSuccessPopup();
  } else {
    sendNotification(ServiceFBNote(Value::Map{{"inited", isFBInit_}}));
  }
  if (links.syncronizeProgress) links.syncronizeProgress();
}

void Login::errorLoginHandler() {
  SocialNetwork::inst().logout();
  isFBInit_ = false;
  state_ = ANONYMOUS;
  updateProfileStatus();
  sendNotification(ServiceFBNote(Value::Map{{"inited", false}, {"error", "SERVICE_ERROR"}}));
  showConnectionFailure();
}

void Login::onAccountChosen(const Value& reply, const Value& selected) {
  backendLoginRuns_ = false;
  const Value& data = reply["data"];
  const bool valid = !data["token"].text().empty() && !data["user_id"].text().empty();
  if (valid) takeAccount(data, selected);
  save();
  Stage::current()->clock()->delayCall({this,
                                        [this, valid] {
                                          sendNotification(HidePopupNote(FastLoadingPopup::NAME));
                                          valid ? showSuccessPopup() : errorLoginHandler();
                                        }},
                                       ACCOUNT_DELAY);
}

void Login::takeAccount(const Value& data, const Value& selected) {
  const auto& links = IdentityLinks::inst();
  const std::string previous = user_id_;
  token_ = data["token"].text();
  updateUserID(data["user_id"].text());
  if (user_id_ != previous) {
    if (links.takeProgression) links.takeProgression(selected);
    if (links.currentScreen && links.currentScreen() == "MapScreen") {
      sendNotification(ShowScreenNote("StartScreen"));
    }
  }
  if (links.savePlayer) links.savePlayer();
  state_ = SOCIAL;
}

void Login::showSuccessPopup() {
  sendNotification(ShowPopupNote(FastSuccessPopup::NAME, {{"text", std::string(TextsEnum::SUCCES)}}));
  const auto popup = getElement<BasePopup>(FastSuccessPopup::NAME);
  if (popup) popup->asset()->addEventListener(BasePopup::CLOSE, {this, &Login::onSuccessClosed});
}

void Login::onSuccessClosed() {
  const auto popup = getElement<BasePopup>(FastSuccessPopup::NAME);
  if (popup) popup->asset()->removeEventListener(BasePopup::CLOSE, {this, &Login::onSuccessClosed});
  sendNotification(ServiceFBNote(Value::Map{{"inited", isFBInit_}}));
}

}  // namespace quorbel
