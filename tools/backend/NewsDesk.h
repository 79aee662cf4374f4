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
  int publish(int type, const Value& data, int user = 0);  // user 0: for everybody; returns the event's id
  // Tells what is wrong with an event {type, data, user} that somebody has written by hand, so that players
  // would see nonsense; empty: nothing.
  std::string mistakeIn(const Value& event);
  void daysPass(int days) { days_ += days; }

  // These return the content of "data".
  Value events(int user, const std::map<std::string, std::string>& query);  // user 0: without a token
  Value viewed(int user, int event);
  int askForCredit(int user, int friendId);  // the user asks his friend; returns the request's number
  int giveCredit(int user, int friendId);
  Value confirm(int user, const Value& ids);

  // When the player was here last: 0 today, 1 yesterday or never, 2 earlier.
  int dailyStatus(int user);
  // The same for the times of two visits. In another time zone days end at other hours: a player who comes
  // again within two days may have missed none of his own.
  static int dailyStatus(std::int64_t last, std::int64_t now);

 private:
  std::string nameOf(int user);

  Records& records_;
  int days_ = 0;
};

}  // namespace quorbel
