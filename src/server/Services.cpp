/*
 * Keeps the one Services object, through which requests, login and social network calls pass.
 * api() takes the token from Login, and send() wraps the call in a ServiceRequest that stays in
 * `requests_` under its number until it completes, is refused or is removed. Calls to api()
 * without a token get their error from a timer in `refusals_`. At the start, init() checks the
 * connection first, and the login begins once that check has answered.
 */
#include "server/Services.h"

#include "core/Config.h"
#include "core/Logger.h"
#include "device/Timer.h"
#include "server/CheckInternetConnectionCommand.h"
#include "server/ErrorMessagesEnum.h"

namespace quorbel {

namespace {

constexpr double REFUSAL_DELAY = 100;
std::shared_ptr<Services> services;

}  // namespace

Services& Services::getInstance() {
  if (!services) services = make<Services>();
  return *services;
}

bool Services::exists() { return services != nullptr; }
void Services::forget() { services = nullptr; }

Login& Services::login() {
  if (!login_) login_ = make<Login>();
  return *login_;
}

int Services::api(const std::string& path, const Value& data, const std::string& method, Reply callback,
                  int idleTime) {
  if (login().hasAuthToken()) return send(path, login().token(), data, method, std::move(callback), idleTime);
  const Value refusal = Value::Map{{"error", getErrorMessage(path, data)}};
  // The set owns the timer until it fires. The lambda is stored in the timer and so holds it only
  // weakly; a shared pointer there would keep the timer alive through itself.
  const auto timer = *refusals_.insert(make<Timer>(REFUSAL_DELAY)).first;
  const auto refuse = [this, callback, refusal, self = std::weak_ptr(timer)] {
    refusals_.erase(self.lock());
    callback(refusal);
  };
  timer->onComplete = {this, refuse};
  timer->start();
  return -1;
}

int Services::apiWithTokenRequest(const std::string& path, const Value& data, const std::string& method,
                                  Reply callback, int idleTime) {
  if (login().hasAuthToken()) return api(path, data, method, std::move(callback), idleTime);
  // Goes back through api() once the login has answered, so if there is still no token the caller
  // gets the usual delayed error. The later request's number isn't passed on, hence the -1.
  login().requestForUserID({this, [=, this](const Value&) { api(path, data, method, callback, idleTime); }});
  return -1;
}

int Services::apiWithoutToken(const std::string& path, const Value& data, const std::string& method,
                              Reply callback, int idleTime) {
  return send(path, "", data, method, std::move(callback), idleTime);
}

int Services::send(const std::string& path, const std::string& token, const Value& data,
                   const std::string& method, Reply callback, int idleTime) {
  const auto request = make<ServiceRequest>(path, token, data, method, std::move(callback), idleTime);
  const int id = request->id = counter_++;
  // Stored before sending, because the map is what keeps the request alive once this function
  // returns.
  requests_[id] = request;
  const auto onRefused = [this, id, token] {
    requests_.erase(id);
    // Only a refusal of the token still held counts: several requests may fail with one old token, and some
    // are sent without any.
    if (!token.empty() && token == login().token()) login().onTokenRefused();
  };
  // After a refused token both listeners run, SERVICE_ERROR first; the second erase then finds
  // nothing and does no harm.
  request->addEventListener(ServiceRequest::SERVICE_COMPLETE, {this, [this, id] { requests_.erase(id); }});
  request->addEventListener(ServiceRequest::SERVICE_ERROR, {this, onRefused});
  request->send();
  return id;
}

void Services::removeRequest(int id) {
  const auto found = requests_.find(id);
  if (found == requests_.end()) return;
  // This copy keeps the request alive after it leaves the map, until its listeners are gone and it
  // is cancelled. Unknown numbers, such as -1, have already been ignored above.
  const auto request = found->second;
  requests_.erase(found);
  request->removeEventListeners();
  request->cancel();
}

// A player who had no user yet when he asked gets the answer for the user that he has become.
Services::Reply Services::aboutPlayer(Reply callback) {
  // The user is noted when the callback is wrapped, not when the request is sent. Wrapped for user
  // 12 and answered while 15 plays, it gets WRONG_CONNECTION.
  return {this, [this, callback = std::move(callback), asked = userID()](const Value& reply) {
            const bool isHis = asked.empty() || asked == userID();
            callback(isHis ? reply : Value(Value::Map{{"error", ErrorMessagesEnum::WRONG_CONNECTION}}));
          }};
}

std::string Services::getErrorMessage(const std::string&, const Value&) const {
  return ErrorMessagesEnum::WRONG_FB;
}

void Services::init() {
  // Creates the Login before the check begins; its own init() waits for the result.
  login();
  checkConnetction({this, &Services::onConnectionChecked});
}

void Services::checkConnetction(Reply callback) {
  runCommand<CheckInternetConnectionCommand>(std::move(callback));
}

void Services::onConnectionChecked(const Value& result) {
  online_ = result["status"].boolean();
  offline_ = !online_;
  // Runs whatever the check has found, after both flags are set, so the login can rely on them.
  login().init();
}

void Services::fbDialog(const std::string& method, const Value& params, SocialNetwork::OnAnswer callback) {
  Value sent = Value::Map{{"link", Config::appLink()}, {"name", "QUORBEL"},
                          {"caption", "QUORBEL"},      {"description", params["message"]},
                          {"title", params["title"]},  {"message", params["message"]}};
  // These are copied only if given, so absent ones don't go out as empty values.
  for (const char* key : {"to", "action_type", "object_id"}) {
    if (params.has(key)) sent.set(key, params[key]);
  }
  if (!callback) {
    callback = {this, [](const SocialNetwork::Answer& answer) {
                  Logger::log("[Services]", "dialog", answer.failure.isNull() ? "done" : "failed");
                }};
  }
  SocialNetwork::inst().dialog(method, sent, std::move(callback));
}

void Services::getFriendList(SocialNetwork::OnReply callback) {
  // An error is logged but still passed on, so the receiver has to look for `error` itself.
  const auto take = [callback](const Value& answer) {
    if (answer.has("error")) {
      const Value& error = answer["error"];
      Logger::log("[Services]", "friends", error["code"].text(), error["message"].text());
    }
    callback(answer);
  };
  SocialNetwork::inst().graph("/me/friends", Value::Map{{"fields", "name,first_name,last_name"}},
                              {this, take});
}

}  // namespace quorbel
