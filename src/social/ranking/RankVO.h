#pragma once

#include <string>

namespace quorbel {

// One place of the ranking.
struct RankVO {
  std::string userID, name, avatar;
  int rank = 0;
  double score = 0;
  bool isPlayer = false;     // the one who looks at it
  bool countsCoins = false;  // else chairs
};

}  // namespace quorbel
