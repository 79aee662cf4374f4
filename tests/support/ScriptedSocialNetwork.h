/*
 * Stands in for a social network: a test installs it, fills in the answers and later reads what
 * the game asked for. Answers are posted to the event loop, so a callback runs in a later turn and
 * not inside the call that asked. The state of the login changes at once, before the callback
 * hears of it.
 */
#pragma once

#include <deque>

#include "device/EventLoop.h"
#include "device/SocialNetwork.h"

namespace quorbel {

// A social network that gives the answers which the test has prepared.
class ScriptedSocialNetwork : public SocialNetwork {
 public:
  // Ownership goes to use(); the reference that the test gets is valid no longer than the
  // installed network.
  static ScriptedSocialNetwork& install() {
    auto network = std::make_unique<ScriptedSocialNetwork>();
    auto& used = *network;
    use(std::move(network));
    return used;
  }
  static Value account(const std::string& name) {
    return Value::Map{{"uid", name},
                      {"accessToken", "fb-" + name},
                      {"user", Value::Map{{"first_name", name}, {"last_name", "Martin"}}}};
  }
  // The login part is null, which is how login() knows that it must leave current as it was.
  static Answer failure(int code) { return {{}, Value::Map{{"code", code}, {"message", "refused"}}}; }

  std::deque<Answer> logins;  // answers to the next logins
  Value current;              // who is logged in
  int askedLogins = 0;
  std::vector<Value> dialogs;  // the parameters of each dialog that was opened
  Answer dialogAnswer;
  Value friends;  // the answer when the game asks for friends
  struct Told {
    std::string name;
    Value params;
    double sum;
  };
  std::vector<Told> events;

  void init(const std::string&, OnAnswer done) override {
    // Reads current when the posted call runs, so a login set after init() but before that turn is
    // still reported. dialog() and graph() copy their answers when they are called.
    EventLoop::post([this, done] { done({current, {}}); });
  }
  Value currentLogin() const override { return current; }
  void login(const std::vector<std::string>&, OnAnswer done) override {
    ++askedLogins;
    // Each login uses up one prepared answer. The test must have queued one, as front() of an
    // empty deque is undefined.
    const Answer answer = logins.front();
    logins.pop_front();
    if (!answer.login.isNull()) current = answer.login;
    EventLoop::post([answer, done] { done(answer); });
  }
  void logout() override { current = {}; }
  bool isSupported() const override { return true; }
  bool isNative() const override { return true; }
  void dialog(const std::string&, const Value& params, OnAnswer done) override {
    dialogs.push_back(params);
    EventLoop::post([answer = dialogAnswer, done] { done(answer); });
  }
  void graph(const std::string&, const Value&, OnReply done) override {
    EventLoop::post([answer = friends, done] { done(answer); });
  }
  void sendEvent(const std::string& name, const Value& params, double sum) override {
    events.push_back({name, params, sum});
  }
};

}  // namespace quorbel
