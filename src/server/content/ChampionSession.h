#pragma once

#include <vector>

#include "device/Database.h"

namespace quorbel {

// The queue of one champion's quizzes. Each duel against him plays the next one.
class ChampionSession {
 public:
  int championID = 0;
  std::vector<int> quizzes;  // ids in playing order
  int index = 0;             // place of the quiz that is played next
  bool isRefilled = false;   // all quizzes were played, and the queue has begun again

  void init(int newIndex, std::vector<int> newQuizzes, bool refilled);
  // Whether the champion's quizzes have changed.
  bool checkQuizzeListForUpdate(const Database::Rows& rows) const;
  bool isNeedRefill() const { return index >= int(quizzes.size()); }
  std::vector<int> notPlayed() const;

  Value toObject() const;
  void fromObject(const Value& stored);
};

}  // namespace quorbel
