#pragma once

#include <string>

#include "backend/Records.h"

namespace quorbel {

// Who plays at the stand-in server: identities, accounts of the social network, profile and progress.
class PlayerDesk {
 public:
  explicit PlayerDesk(Records& records);

  Value newUser();              // without an account; as a row of the table, like those found
  Value find(const Value& id);  // null: there is nobody
  Value withToken(const std::string& token);
  void write(int id, const Value& fields);           // progress, purchases ...
  static std::string accountOf(const Value& login);  // empty: the network knows nobody like this

  // Each answers the whole reply.
  Value socialLogin(const Value& data);
  Value selectProgress(int id, const Value& data);  // id: who asks
  bool isBoth(int id, const Value& data) const;     // of the players that he is to choose from
  Value updateProfile(int id, const Value& data);

 private:
  std::int64_t ownerOf(const std::string& account) const;  // 0: nobody

  Records& records_;
};

}  // namespace quorbel
