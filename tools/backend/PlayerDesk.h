#pragma once

#include <string>

#include "backend/Records.h"

namespace quorbel {

// The players of the stand-in server: identities, accounts of the social network, profile and progress.
class PlayerDesk {
 public:
  explicit PlayerDesk(Records& records);

  Value newUser();              // makes a player without an account; returns him as find() does
  Value find(const Value& id);  // null: there is no such player
  Value withToken(const std::string& token);
  void write(int id, const Value& fields);           // progress, purchases ...
  static std::string accountOf(const Value& login);  // empty: the network knows nobody like this

  // These return the whole reply.
  Value socialLogin(const Value& data);
  Value selectProgress(int id, const Value& data);  // `id` is the player who asks
  // Whether `data` names the two players between whom this one has to choose: himself and
  // the account's owner.
  bool isBoth(int id, const Value& data) const;
  Value updateProfile(int id, const Value& data);

 private:
  std::int64_t ownerOf(const std::string& account) const;  // 0: nobody

  Records& records_;
};

}  // namespace quorbel
