#pragma once

#include <vector>

#include "core/SORepository.h"
#include "device/Callback.h"
#include "device/Secrets.h"

namespace quorbel {

// The server's user who plays on this device: anonymous at first, later perhaps bound to a social account.
// The token is kept in protected storage and only ever sent to the server. While the key to that storage is
// awaited the game works without the server, so that no new user replaces the stored one.
class Identity : public Object {
 public:
  using Reply = Callback<const Value&>;
  enum State { NOBODY = 0, ANONYMOUS = 1, SOCIAL = 2 };

  Identity();

  static bool isRead() { return !Secrets::isAwaited(); }
  const std::string& token() const { return token_; }
  const std::string& userID() const { return userID_; }
  State state() const { return state_; }
  std::int64_t tokenAge() const;  // milliseconds; one of an earlier run is old
  // The server's user belongs to whoever is logged in at the social network now; or to another one, who may
  // have logged out and wants to find it again.
  bool isOfSocialLogin() const;
  bool isSomebodyElses() const;
  // The server has refused the user of a social account: this one stands in for him until somebody logs in.
  bool isSubstitute() const { return !substituted_.empty(); }
  // Under whose name PersonalRecords keeps what is here.
  const std::string& person() const { return isSubstitute() ? substituted_ : userID_; }

  // `token` and, unless the user stays the same, `user_id`. `chosen`: the user-info of an account whose
  // progression must take the place of the one here; it stays on record with the identity until that is done.
  void take(const Value& data, State state, const Value& chosen = {});
  Value chosen() { return isRead() ? repository_.load()["chosen"] : Value(); }
  void chosenIsTaken() { repository_.save(Value::Map{{"chosen", nullptr}}); }
  // The user whom the player has chosen of two, until the server has answered.
  std::string choice() { return repository_.load()["choice"].text(); }
  void choice(const std::string& userID) { repository_.save(Value::Map{{"choice", userID}}); }
  void state(State state);
  // The player begins anew; or he goes on, and only the user goes whom the server has refused.
  void forget(bool isRefused = false);
  void request(Reply callback = nullptr);  // an anonymous user; callers share one request, last come first

 protected:
  void build() override;

 private:
  void read();
  void tellUserID();
  void leave();
  void save();
  void onReply(const Value& reply);

  SORepository repository_;
  std::string token_, userID_;
  std::string account_;      // the social network's id of whoever the user belongs to
  std::string substituted_;  // the user for whom this one stands in
  State state_ = NOBODY;
  std::int64_t tokenCame_ = -24 * 3'600'000;  // by uptime
  std::vector<Reply> waiting_;
  bool requested_ = false;
};

}  // namespace quorbel
