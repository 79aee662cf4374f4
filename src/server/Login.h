#pragma once

#include <vector>

#include "core/AbstractModel.h"
#include "core/SORepository.h"
#include "device/SocialNetwork.h"
#include "server/AccountChoice.h"

namespace quorbel {

class Services;

// Who the player is to the server: an anonymous user at first, bound to a social account when the player logs
// in there. The token never leaves protected storage except towards the server.
class Login : public AbstractModel {
 public:
  using Reply = Callback<const Value&>;
  enum State { NOBODY = 0, ANONYMOUS = 1, SOCIAL = 2 };
  static constexpr int S_NOT_LOGGED_IN = 0, S_LOGGED_IN_FACEBOOK = 1, S_LOGGED_IN_LOCAL = 2;

  explicit Login(Services& services);

  void init();  // once the network has been looked for
  bool initUserID();
  void requestForUserID(Reply callback = nullptr);  // callers share one request; the last is answered first
  void checkFBloginStatus();
  void loginToFB(SocialNetwork::OnAnswer callback = nullptr);
  void logout(Reply callback = nullptr);  // of the social network; the server keeps knowing the player
  void reinit();                          // forgets the player and asks for a new anonymous user
  int getLoginStatus() const;

  const std::string& token() const { return token_; }
  const std::string& user_id() const { return user_id_; }
  bool hasAuthToken() const { return !token_.empty(); }
  bool isFBInit() const { return isFBInit_; }
  bool isBackendInit() const { return state_ == SOCIAL; }
  static inline bool fbLoginInProgress = false;

 protected:
  void build() override;

 private:
  void save();
  void updateUserID(const std::string& id);
  void updateProfileStatus();
  void onSocialNetwork(const SocialNetwork::Answer& answer);
  void onUserID(const Value& reply);
  void askSocialNetwork();
  void handleLogin(const SocialNetwork::Answer& answer);
  void fbLogout();

  void loginToBackend(bool showPopup);
  void onBackendLogin(const Value& reply, bool showPopup);
  void defaultLoginHandler(const Value& data, bool showPopup);
  void errorLoginHandler();
  void onAccountChosen(const Value& reply, const Value& selected);
  void takeAccount(const Value& data, const Value& selected);
  void showSuccessPopup();
  void onSuccessClosed();
  void showConnectionFailure();

  Services& services_;
  SORepository repository_;
  State state_ = NOBODY;
  std::string token_, user_id_;
  bool isFBInit_ = false, backendLoginRuns_ = false, userIDRequestRuns_ = false;
  std::vector<Reply> waiting_;
  SocialNetwork::OnAnswer loginCallback_;
  int staleLogins_ = 0;
  std::shared_ptr<AccountChoice> choice_;
};

}  // namespace quorbel
