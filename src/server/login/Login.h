#pragma once

#include "core/AbstractModel.h"
#include "device/SocialNetwork.h"
#include "server/login/BackendLogin.h"

namespace quorbel {

// Logs the player in at the social network and out again, and tells everybody with a ServiceFBNote.
class Login : public AbstractModel {
 public:
  using Reply = Identity::Reply;
  static constexpr int S_NOT_LOGGED_IN = 0, S_LOGGED_IN_FACEBOOK = 1, S_LOGGED_IN_LOCAL = 2;

  void init();        // called when it is known whether there is a network
  bool initUserID();  // false: the player has no user yet, and the server is asked for an anonymous one
  void requestForUserID(Reply callback = nullptr) { identity_->request(std::move(callback)); }
  void checkFBloginStatus();
  void loginToFB(SocialNetwork::OnAnswer callback = nullptr);
  void logout(Reply callback = nullptr);  // at the social network; the server keeps knowing the player
  void reinit() { replaceUser(false); }   // forgets the player and asks for a new anonymous user
  void onTokenRefused();                  // the player gets a new user, unless the refused token is very new
  int getLoginStatus() const;

  const std::string& token() const { return identity_->token(); }
  const std::string& user_id() const { return identity_->userID(); }
  bool isSubstitute() const { return identity_->isSubstitute(); }
  bool hasAuthToken() const { return !token().empty(); }
  bool isRunning() const { return backend_ != nullptr; }
  bool isFBInit() const { return isFBInit_; }
  bool isBackendInit() const { return identity_->state() == Identity::SOCIAL; }
  static inline bool fbLoginInProgress = false;

 protected:
  void build() override;

 private:
  void updateProfileStatus();
  void onLateIdentity();
  void onSocialNetwork(const SocialNetwork::Answer& answer);
  void askSocialNetwork();
  void handleLogin(const SocialNetwork::Answer& answer);
  void loginToBackend(bool showPopup);
  void onBackendLogin(bool loggedIn);
  void announce(bool inited);
  void showConnectionFailure();
  void fbLogout();
  void replaceUser(bool isRefused);

  std::shared_ptr<Identity> identity_;
  std::shared_ptr<BackendLogin> backend_;  // null unless a login is under way
  bool isFBInit_ = false;
  SocialNetwork::OnAnswer loginCallback_;
  int staleLogins_ = 0;
  // Milliseconds during which a refusal of a new token is ignored. They double each time, or a server that
  // refuses every token would be asked for new users without end.
  std::int64_t patience_ = 10'000;
};

}  // namespace quorbel
