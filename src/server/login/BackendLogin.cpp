#include "server/login/BackendLogin.h"

#include "core/MainScreens.h"
#include "core/NavigationNotes.h"
#include "core/TextsEnum.h"
#include "core/ViewRegistry.h"
#include "device/SocialNetwork.h"
#include "server/ApiEnum.h"
#include "server/Services.h"
#include "server/login/IdentityLinks.h"
#include "server/login/PersonalRecords.h"
#include "stage/Stage.h"
#include "ui/popups/FastLoadingPopup.h"
#include "ui/popups/FastSuccessPopup.h"

namespace quorbel {

namespace {
constexpr double ACCOUNT_DELAY = 2;  // seconds
}

void BackendLogin::start(bool showPopup) {
  if (running_) return;
  if (identity_->isOfSocialLogin()) {
    return bind(Value::Map{{"token", identity_->token()}}, showPopup);
  }
  if (showPopup) {
    sendNotification(FastLoadingPopup::note(TextsEnum::CHARGEMENT));
  }
  running_ = true;
  const auto& send = IdentityLinks::inst().syncronizeProgress;
  if (identity_->isSomebodyElses() && send) send();  // so that his other devices have it, too
  const bool hasOther = identity_->isSomebodyElses() || identity_->isSubstitute();
  const Value data = Value::Map{{"access_token", SocialNetwork::inst().currentLogin()["accessToken"]},
                                {"user_id", hasOther ? "" : identity_->userID()}};
  Services::getInstance().apiWithoutToken(
      ApiEnum::USER_FBLOGIN, data, "POST",
      {this, [this, showPopup](const Value& reply) { onReply(reply, showPopup); }});
}

void BackendLogin::onReply(const Value& reply, bool showPopup) {
  const Value& data = reply["data"];
  running_ = false;
  if (reply.has("error")) {
    done_(false);
  } else if (!data["token"].text().empty()) {
    bind(data, showPopup);
  } else if (data["userInfo1"].isMap() && data["userInfo2"].isMap()) {
    running_ = true;
    choice_ = make<AccountChoice>(upToDate(data["userInfo1"]), upToDate(data["userInfo2"]), identity_,
                                  AccountChoice::OnChosen(this, &BackendLogin::onAccountChosen));
    choice_->start();
  } else {
    done_(false);
  }
}

// What was won without a connection, the server doesn't know yet: the player would give it away unseen.
Value BackendLogin::upToDate(Value userInfo) const {
  const auto& progress = IdentityLinks::inst().progress;
  if (progress && userInfo["user_id"].text() == identity_->userID()) userInfo.set("progress", progress());
  return userInfo;
}

void BackendLogin::bind(const Value& data, bool showPopup) {
  sendNotification(HidePopupNote(FastLoadingPopup::NAME));
  const auto& links = IdentityLinks::inst();
  const bool isAnother = identity_->isSomebodyElses();
  if (isAnother && links.willBeSomebodyElse) links.willBeSomebodyElse();
  become(data, isAnother);
  if (links.savePlayer) links.savePlayer();
  if (showPopup) {
    showSuccessPopup();
  } else {
    done_(true);
  }
  if (links.syncronizeProgress) links.syncronizeProgress();
}

// Another person finds his own records.
void BackendLogin::become(const Value& data, bool isAnother, const Value& chosen) {
  if (isAnother) PersonalRecords::change(identity_->person(), data["user_id"].text());
  identity_->take(data, Identity::SOCIAL, chosen);
  if (!isAnother) return;
  PersonalRecords::finish(identity_->userID());
  if (const auto& read = IdentityLinks::inst().readRecords) read();
}

void BackendLogin::onAccountChosen(const Value& reply, const Value& selected) {
  if (reply.isNull()) {  // the social login has ended meanwhile
    running_ = false;
    return done_(false);
  }
  const Value& data = reply["data"];
  const bool valid = !data["token"].text().empty() && !data["user_id"].text().empty();
  if (valid) takeAccount(data, selected);
  const auto tell = [this, valid] {
    running_ = false;
    sendNotification(HidePopupNote(FastLoadingPopup::NAME));
    valid ? showSuccessPopup() : done_(false);
  };
  Stage::current()->clock()->delayCall({this, tell}, ACCOUNT_DELAY);
}

void BackendLogin::takeAccount(const Value& data, const Value& selected) {
  const auto& links = IdentityLinks::inst();
  const std::string previous = identity_->userID();
  const bool isOther = data["user_id"].text() != previous;
  const bool isBack = isOther && PersonalRecords::hasKept(data["user_id"].text());
  Value chosen = isOther ? selected : Value();
  if (isBack) chosen.set("progress", nullptr);  // his own is joined with it
  become(data, isBack, chosen);
  if (isOther) {
    takeChosenProgression();
    if (ViewRegistry::currentScreen == MainScreens::MAP) sendNotification(ShowScreenNote(MainScreens::TITLE));
  }
  if ((!isOther || isBack) && links.syncronizeProgress) links.syncronizeProgress();
  if (links.savePlayer) links.savePlayer();
  if (links.syncronizePurchases) links.syncronizePurchases();  // the server has joined them
}

void BackendLogin::takeChosenProgression() {
  const auto& take = IdentityLinks::inst().takeProgression;
  const Value chosen = identity_->chosen();
  if (!take || !chosen.isMap()) return;
  take(chosen);
  identity_->chosenIsTaken();
}

void BackendLogin::showSuccessPopup() {
  sendNotification(ShowPopupNote(FastSuccessPopup::NAME, {FastPopup::TEXT(TextsEnum::SUCCES)}));
  const auto popup = getElement<BasePopup>(FastSuccessPopup::NAME);
  if (popup) popup->asset()->addEventListener(BasePopup::CLOSE, {this, &BackendLogin::onSuccessClosed});
}

void BackendLogin::onSuccessClosed() {
  const auto popup = getElement<BasePopup>(FastSuccessPopup::NAME);
  if (popup) popup->asset()->removeEventListener(BasePopup::CLOSE, {this, &BackendLogin::onSuccessClosed});
  done_(true);
}

}  // namespace quorbel
