#pragma once

#include <vector>

#include "device/Database.h"

namespace quorbel {

// The queue of one champion's quizzes: successive duels play them in turn.
class ChampionSession {
 public:
  int championID = 0;
  std::vector<int> quizzes;  // ids in playing order
  int index = 0;             // of the next one
  bool isRefilled = false;   // played through before and begun anew

  void init(int newIndex, std::vector<int> newQuizzes, bool refilled);
  bool checkQuizzeListForUpdate(const Database::Rows& rows) const;  // the champion's quizzes have changed
  bool isNeedRefill() const { return index >= int(quizzes.size()); }
  std::vector<int> notPlayed() const;

  Value toObject() const;
  void fromObject(const Value& stored);
};

}  // namespace quorbel
