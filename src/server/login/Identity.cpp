#include "server/login/Identity.h"

#include <algorithm>

#include "core/Logger.h"
#include "core/SOEnum.h"
#include "device/Clock.h"
#include "device/SocialNetwork.h"
#include "server/ApiEnum.h"
#include "server/ErrorMessagesEnum.h"
#include "server/Services.h"
#include "server/login/IdentityLinks.h"
#include "server/login/PersonalRecords.h"

namespace quorbel {

Identity::Identity() : repository_(SOEnum::LOGIN_SO_NAME, true) {}

void Identity::build() { Secrets::whenAnswered({this, &Identity::read}); }

void Identity::read() {
  repository_.keepCopy();
  const Value stored = repository_.load();
  token_ = stored["token"].text();
  userID_ = stored["user_id"].text();
  // Earlier games didn't note it. Their profile tells who was the last to log in, also if he has left since.
  const Value& profile = Store::open(SOEnum::USER_INFO_NAME_SO_NAME)->get("fbInfo");
  account_ = (stored.has("account") ? stored["account"] : profile["uid"]).text();
  substituted_ = stored["substituted"].text();
  state_ = State(std::clamp<int>(int(stored["state"].integer()), NOBODY, SOCIAL));
  PersonalRecords::finish(person());
  if (!userID_.empty()) tellUserID();
}

bool Identity::isOfSocialLogin() const {
  return state_ == SOCIAL && account_ == SocialNetwork::inst().currentLogin()["uid"].text();
}

bool Identity::isSomebodyElses() const {
  return !account_.empty() && account_ != SocialNetwork::inst().currentLogin()["uid"].text();
}

std::int64_t Identity::tokenAge() const { return Clock::uptime() - tokenCame_; }

void Identity::save() {
  repository_.save(
      Value::Map{{"token", token_}, {"user_id", userID_}, {"state", int(state_)}, {"choice", nullptr}});
}

void Identity::tellUserID() {
  if (const auto& changed = IdentityLinks::inst().userIDChanged) changed(userID_);
}

void Identity::leave() {
  const auto& leaves = IdentityLinks::inst().userLeaves;
  if (leaves && !token_.empty()) leaves();
}

void Identity::take(const Value& data, State state, const Value& chosen) {
  if (data.has("user_id") && data["user_id"].text() != userID_) leave();
  if (data["token"].text() != token_) tokenCame_ = Clock::uptime();
  token_ = data["token"].text();
  if (data.has("user_id")) userID_ = data["user_id"].text();
  state_ = state;
  if (state == SOCIAL) substituted_.clear();
  if (!isSubstitute()) account_ = state == SOCIAL ? SocialNetwork::inst().currentLogin()["uid"].text() : "";
  repository_.save(Value::Map{{"token", token_},
                              {"user_id", userID_},
                              {"state", int(state_)},
                              {"account", account_},
                              {"substituted", substituted_},
                              {"choice", nullptr},
                              {"chosen", chosen}});
  tellUserID();
}

void Identity::state(State state) {
  if (!isRead()) return;
  state_ = state;
  save();
}

void Identity::forget(bool isRefused) {
  if (!isRead()) return Secrets::whenAnswered({this, [this, isRefused] { forget(isRefused); }});
  leave();
  substituted_ = isRefused && !account_.empty() ? person() : "";
  if (!isSubstitute()) account_.clear();
  userID_.clear();
  token_.clear();
  state_ = NOBODY;
  tellUserID();
  repository_.clear();
  if (isSubstitute()) repository_.save(Value::Map{{"account", account_}, {"substituted", substituted_}});
}

void Identity::request(Reply callback) {
  if (!isRead()) return callback(Value::Map{{"error", ErrorMessagesEnum::WRONG_CONNECTION}});
  if (callback) waiting_.push_back(std::move(callback));
  if (std::exchange(requested_, true)) return;
  Services::getInstance().apiWithoutToken(ApiEnum::USER_GET_FREE_USER_ID, {}, "GET",
                                          {this, &Identity::onReply});
}

void Identity::onReply(const Value& reply) {
  const Value& user = reply["data"];
  if (reply.has("error")) {
    Logger::logToFile("[Login]", "no anonymous user:", reply["error"].text(reply["error"]["message"].text()));
  } else if (!user["token"].text().empty() && token_.empty()) {
    // A social login may have been faster: its user stays.
    if (const auto& willBeNew = IdentityLinks::inst().willBeNewUser) willBeNew();
    take(Value::Map{{"token", user["token"]}, {"user_id", user["id"].text()}}, ANONYMOUS);
  }
  while (!waiting_.empty()) {
    const Reply next = std::move(waiting_.back());
    waiting_.pop_back();
    next(reply);
  }
  requested_ = false;
}

}  // namespace quorbel
