#pragma once

#include <vector>

#include "core/SORepository.h"
#include "device/Callback.h"

namespace quorbel {

// The server's user who plays on this device: anonymous at first, later perhaps bound to a social account.
// The token is kept in protected storage and goes nowhere but to the server.
class Identity : public Object {
 public:
  using Reply = Callback<const Value&>;
  enum State { NOBODY = 0, ANONYMOUS = 1, SOCIAL = 2 };

  Identity();

  const std::string& token() const { return token_; }
  const std::string& userID() const { return userID_; }
  State state() const { return state_; }
  // The server's user belongs to whoever is logged in at the social network now; or to another one, who may
  // have logged out and wants to find it again.
  bool isOfSocialLogin() const;
  bool isSomebodyElses() const;

  // `token` and, unless the user stays the same, `user_id`. `chosen`: the user-info of an account whose
  // progression must take the place of the one here; it stays on record with the identity until that is done.
  void take(const Value& data, State state, const Value& chosen = {});
  Value chosen() { return repository_.load()["chosen"]; }
  void chosenIsTaken() { repository_.save(Value::Map{{"chosen", nullptr}}); }
  void state(State state);
  void forget();
  void request(Reply callback = nullptr);  // an anonymous user; callers share one request, last come first

 protected:
  void build() override;

 private:
  void tellUserID();
  void leave();
  void save();
  void onReply(const Value& reply);

  SORepository repository_;
  std::string token_, userID_;
  std::string account_;  // the social network's id of whoever the user belongs to
  State state_ = NOBODY;
  std::vector<Reply> waiting_;
  bool requested_ = false;
};

}  // namespace quorbel
