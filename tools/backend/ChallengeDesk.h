#pragma once

#include <functional>

#include "backend/NewsDesk.h"
#include "backend/RankingDesk.h"
#include "backend/Records.h"

namespace quorbel {

// The duels between players of the stand-in server. The defender plays first and records his defence, for
// anybody or for a friend. The attacker plays against it and learns the result at once; the defender is told
// by an event. A request that arrives twice counts once.
class ChallengeDesk {
 public:
  enum State {     // the SQL uses the numbers
    OPEN = 0,      // anybody may attack it
    RESERVED = 1,  // only the attacker for whom it was recorded may attack it
    TAKEN = 2,     // the attacker is playing
    DONE = 3,
    CLOSED = 4,  // nobody may play it: a revenge that was refused, or the defender has left
    LEFT = 5,    // the attacker didn't play in time; his score counts if it still comes
  };
  ChallengeDesk(Records& records, NewsDesk& news, RankingDesk& ranking);

  // Called when there is no defence that this user could attack: may record one of another player.
  std::function<void(int user)> nobodyWaits = [](int) {};

  // These return the content of "data". A list is answered item by item; a refused item holds `error`.
  Value startRandom(int user);
  Value start(int user, int id);  // null: not for this user, or too late
  Value defend(int user, const Value& forms);
  Value complete(int user, const Value& forms);
  Value result(int user, const Value& ids);
  Value reject(int user, const Value& ids);

  // Seconds until the defender may challenge the attacker again.
  int secondsReserved(int defender, int attacker);
  void secondsPass(int seconds) { passed_ += seconds; }
  std::int64_t now() const;

 private:
  Value record(int user, const Value& form, int parent);
  Value finish(int user, const Value& form);
  Value find(int id);
  Value describe(const Value& row);
  void letGo();  // frees the duels that were reserved or taken for too long
  void tellRefused(const Value& revenge);
  bool wasSeen(const Value& row) const;  // whether the defender has seen the result

  Records& records_;
  NewsDesk& news_;
  RankingDesk& ranking_;
  std::int64_t passed_ = 0, looked_ = 0;
};

}  // namespace quorbel
