#pragma once

#include <cstdlib>
#include <map>
#include <set>

#include "core/AbstractModel.h"
#include "device/Timer.h"
#include "server/ServiceRequest.h"
#include "server/login/Login.h"

namespace quorbel {

// The way to the server. A callback is called exactly once, with `data` or `error`, unless the request was
// removed. Also the door to the player's identity and to the social network.
class Services : public AbstractModel {
 public:
  using Reply = ServiceRequest::Reply;

  static Services& getInstance();
  static bool exists();
  static void forget();  // tests: the next use begins as after a restart

  // With the user's token: refused when none is held, or asked for first. Both answer the request's number,
  // or -1 when nothing was sent yet.
  int api(const std::string& path, const Value& data = {}, const std::string& method = "POST",
          Reply callback = nullptr, int idleTime = ServiceRequest::IDLE_TIMEOUT);
  int apiWithTokenRequest(const std::string& path, const Value& data = {}, const std::string& method = "POST",
                          Reply callback = nullptr, int idleTime = ServiceRequest::IDLE_TIMEOUT);
  int apiWithoutToken(const std::string& path, const Value& data = {}, const std::string& method = "POST",
                      Reply callback = nullptr, int idleTime = ServiceRequest::IDLE_TIMEOUT);
  void removeRequest(int id);
  // For an answer that tells about the player. When somebody else plays by the time it comes, it isn't for
  // him: the callback hears that the server can't be reached.
  Reply aboutPlayer(Reply callback);
  std::string getErrorMessage(const std::string& path, const Value& data = {}) const;

  void init();  // start-up: who is the player, and is there a network?
  void initUserID() { login().initUserID(); }
  void checkFBloginStatus() { login().checkFBloginStatus(); }
  void loginToFB(SocialNetwork::OnAnswer callback = nullptr) { login().loginToFB(std::move(callback)); }
  void logout(Reply callback = nullptr) { login().logout(std::move(callback)); }
  void reinit() { login().reinit(); }
  void fbDialog(const std::string& method, const Value& params, SocialNetwork::OnAnswer callback = nullptr);
  void getFriendList(SocialNetwork::OnReply callback = nullptr);
  void checkConnetction(Reply callback);  // {`status`: Boolean}

  bool isFBInit() const { return login_ && login_->isFBInit(); }
  bool isBackendInit() const { return login_ && login_->isBackendInit(); }
  bool isLoggingIn() const { return login_ && login_->isRunning(); }  // links wait for its end
  bool hasAuthToken() const { return login_ && login_->hasAuthToken(); }
  bool isSubstitute() const { return login_ && login_->isSubstitute(); }  // see Identity
  std::string userID() const { return login_ ? login_->user_id() : ""; }
  int userIntID() const { return std::atoi(userID().c_str()); }
  static bool isOnline() { return online_; }
  static bool isOffline() { return offline_; }  // the start has looked for a network, and there was none

 private:
  Login& login();
  int send(const std::string& path, const std::string& token, const Value& data, const std::string& method,
           Reply callback, int idleTime);
  void onConnectionChecked(const Value& result);

  static inline bool online_ = false, offline_ = false;
  std::shared_ptr<Login> login_;
  std::map<int, std::shared_ptr<ServiceRequest>> requests_;
  std::set<std::shared_ptr<Timer>> refusals_;  // of what can't be sent
  int counter_ = 0;
};

}  // namespace quorbel
