#pragma once

#include <map>

#include "backend/Records.h"

namespace quorbel {

// Ranks the players of the stand-in server by what they have won: a coin for each point of their tokens, a
// chair for each champion, and the prizes of their duels. What a player wins counts for the day on which
// the server hears of it.
class RankingDesk {
 public:
  explicit RankingDesk(Records& records);
  void count(int user, const Value& progress);  // `progress` is the whole of it, as the game uploads it
  void winDuel(int user, int coins, int chairs);
  // The content of "data": the first hundred, and the user himself behind them.
  Value table(int user, const std::map<std::string, std::string>& query);
  void daysPass(int days) { days_ += days; }

 private:
  int today() const;

  Records& records_;
  int days_ = 0;
};

}  // namespace quorbel
