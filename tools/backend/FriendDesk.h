#pragma once

#include "backend/ChallengeDesk.h"
#include "backend/NewsDesk.h"
#include "backend/Records.h"

namespace quorbel {

// Keeps the friends of each player of the stand-in server, and the credits that friends give and ask for. All
// people with an account of the social network are friends there.
class FriendDesk {
 public:
  FriendDesk(Records& records, NewsDesk& news, ChallengeDesk& challenges);

  // These return the content of "data".
  Value list(int user, bool withNetwork);
  Value add(int user, const Value& request);
  Value remove(int user, const Value& request);
  Value give(int user, const Value& request);  // gives a credit to each friend named, if he plays
  Value ask(int user, const Value& request);   // asks each of them for a credit

 private:
  Records& records_;
  NewsDesk& news_;
  ChallengeDesk& challenges_;
};

}  // namespace quorbel
