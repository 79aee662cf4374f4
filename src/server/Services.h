#pragma once

#include <cstdlib>
#include <map>
#include <set>

#include "core/AbstractModel.h"
#include "device/Timer.h"
#include "server/ServiceRequest.h"
#include "server/login/Login.h"

namespace quorbel {

// Sends requests to the server. Each callback is called exactly once, with `data` or `error`, unless the
// request was removed. The rest of the game also comes here to log the player in or out, and to ask the
// social network.
class Services : public AbstractModel {
 public:
  using Reply = ServiceRequest::Reply;

  static Services& getInstance();
  static bool exists();
  static void forget();  // for tests: the next use begins as after a restart

  // Both send a request with the user's token. If there is none, api() calls back with an error, and
  // apiWithTokenRequest() first asks the server for a new user. They return the request's number, or -1 if it
  // wasn't sent yet.
  int api(const std::string& path, const Value& data = {}, const std::string& method = "POST",
          Reply callback = nullptr, int idleTime = ServiceRequest::IDLE_TIMEOUT);
  int apiWithTokenRequest(const std::string& path, const Value& data = {}, const std::string& method = "POST",
                          Reply callback = nullptr, int idleTime = ServiceRequest::IDLE_TIMEOUT);
  int apiWithoutToken(const std::string& path, const Value& data = {}, const std::string& method = "POST",
                      Reply callback = nullptr, int idleTime = ServiceRequest::IDLE_TIMEOUT);
  void removeRequest(int id);
  // Wraps a callback for answers about the player. If somebody else plays by the time the answer comes, the
  // callback gets an error instead, as if the server couldn't be reached.
  Reply aboutPlayer(Reply callback);
  std::string getErrorMessage(const std::string& path, const Value& data = {}) const;

  void init();  // when the game starts: finds out whether there is a network, and who plays
  void initUserID() { login().initUserID(); }
  void checkFBloginStatus() { login().checkFBloginStatus(); }
  void loginToFB(SocialNetwork::OnAnswer callback = nullptr) { login().loginToFB(std::move(callback)); }
  void logout(Reply callback = nullptr) { login().logout(std::move(callback)); }
  void reinit() { login().reinit(); }
  void fbDialog(const std::string& method, const Value& params, SocialNetwork::OnAnswer callback = nullptr);
  void getFriendList(SocialNetwork::OnReply callback = nullptr);
  void checkConnetction(Reply callback);  // calls back with a map whose `status` is true or false

  bool isFBInit() const { return login_ && login_->isFBInit(); }
  bool isBackendInit() const { return login_ && login_->isBackendInit(); }
  // Links to the game wait until this is over.
  bool isLoggingIn() const { return login_ && login_->isRunning(); }
  bool hasAuthToken() const { return login_ && login_->hasAuthToken(); }
  bool isSubstitute() const { return login_ && login_->isSubstitute(); }  // see Identity
  std::string userID() const { return login_ ? login_->user_id() : ""; }
  int userIntID() const { return std::atoi(userID().c_str()); }
  static bool isOnline() { return online_; }
  static bool isOffline() { return offline_; }  // true only once the start has found that there is no network

 private:
  Login& login();
  int send(const std::string& path, const std::string& token, const Value& data, const std::string& method,
           Reply callback, int idleTime);
  void onConnectionChecked(const Value& result);

  static inline bool online_ = false, offline_ = false;
  std::shared_ptr<Login> login_;
  std::map<int, std::shared_ptr<ServiceRequest>> requests_;
  std::set<std::shared_ptr<Timer>> refusals_;  // they call back for requests that can't be sent
  int counter_ = 0;
};

}  // namespace quorbel
