#pragma once

#include <map>

#include "backend/Records.h"

namespace quorbel {

// What the stand-in server tells its players: one list of events, some for everybody, some for one player.
// Also the gift of the day, which a player can ask for once a day, and the credits that players ask one
// another for.
class NewsDesk {
 public:
  explicit NewsDesk(Records& records);

  // The server's kinds of events that the game shows.
  static constexpr int APP_UPDATED = 1, CREDIT_ASKED = 12, CREDIT_CONFIRMED = 16, NEWS = 17, GIFT = 18,
                       DUEL_FOR_DEFENDER = 19, DUEL_FOR_ATTACKER = 20, DUEL_RESERVED = 21,
                       REVENGE_REFUSED = 23;
  int publish(int type, const Value& data, int user = 0);  // 0: for everybody; answers the event's id
  // What an editor has got wrong in {type, data, user}, so that players would see nonsense; empty: nothing.
  std::string mistakeIn(const Value& event);
  void daysPass(int days) { days_ += days; }

  // Each answers the content of "data".
  Value events(int user, const std::map<std::string, std::string>& query);  // user 0: without a token
  Value viewed(int user, int event);
  int askForCredit(int user, int friendId);  // user asks his friend; answers the number of the request
  int giveCredit(int user, int friendId);
  Value confirm(int user, const Value& ids);

  int dailyStatus(int user);  // 0 the same day, 1 the next one, 2 a later one
  // The same for two visits. In Nouméa or Montréal days end at other hours: whoever comes again within two
  // days may have missed none of his.
  static int dailyStatus(std::int64_t last, std::int64_t now);

 private:
  std::string nameOf(int user);

  Records& records_;
  int days_ = 0;
};

}  // namespace quorbel
