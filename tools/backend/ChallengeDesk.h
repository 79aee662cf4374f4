#pragma once

#include <functional>

#include "backend/NewsDesk.h"
#include "backend/RankingDesk.h"
#include "backend/Records.h"

namespace quorbel {

// Duels between the players of the stand-in server. One records a defence, for anybody or for a friend; who
// attacks it learns at once how it ended, the defender by an event. Whatever arrives twice counts once.
class ChallengeDesk {
 public:
  enum State {     // the SQL uses the numbers
    OPEN = 0,      // anybody may attack it
    RESERVED = 1,  // only the attacker may
    TAKEN = 2,     // the attacker is playing
    DONE = 3,
    CLOSED = 4,  // refused
    LEFT = 5,    // the attacker has let his time pass; he may still come
  };
  ChallengeDesk(Records& records, NewsDesk& news, RankingDesk& ranking);

  // Called when nobody waits to be attacked: may record a defence of somebody for this user.
  std::function<void(int user)> nobodyWaits = [](int) {};

  // Each answers the content of "data". A list is answered item by item; a refused item holds `error`.
  Value startRandom(int user);
  Value start(int user, int id);  // null: not for this user, or too late
  Value defend(int user, const Value& forms);
  Value complete(int user, const Value& forms);
  Value result(int user, const Value& ids);
  Value reject(int user, const Value& ids);

  int secondsReserved(int defender, int attacker);  // until he may challenge him again
  void secondsPass(int seconds) { passed_ += seconds; }
  std::int64_t now() const;

 private:
  Value record(int user, const Value& form, int parent);
  Value finish(int user, const Value& form);
  Value find(int id);
  Value describe(const Value& row);
  void letGo();  // what was reserved or taken for too long
  void tellRefused(const Value& revenge);
  bool wasSeen(const Value& row) const;  // its result, by the defender

  Records& records_;
  NewsDesk& news_;
  RankingDesk& ranking_;
  std::int64_t passed_ = 0, looked_ = 0;
};

}  // namespace quorbel
