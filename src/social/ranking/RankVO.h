#pragma once

#include <string>

namespace quorbel {

// One place of the ranking.
struct RankVO {
  std::string userID, name, avatar;
  int rank = 0;
  double score = 0;
  bool isPlayer = false;     // the player on this device holds this place
  bool countsCoins = false;  // the score is in coins, else in armchairs
};

}  // namespace quorbel
