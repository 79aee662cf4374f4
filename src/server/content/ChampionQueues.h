#pragma once

#include <map>

#include "core/SORepository.h"
#include "server/content/ChampionSession.h"

namespace quorbel {

// The quiz queues of all champions. They are kept on this device, so a restart changes nothing.
class ChampionQueues {
 public:
  ChampionQueues();

  // Makes the queue fit the champion's quizzes (at least one row, in random order). Returns the ids of a
  // queue that was built anew, and nothing when the queue stays as it is.
  std::vector<int> update(int championID, Database::Rows rows);
  int next(int championID);  // id of the quiz to play now

  // A beaten champion needs no queue. Returns the quizzes that were held back for it and never played.
  std::vector<int> drop(int championID);

 private:
  void save();

  SORepository repository_;
  std::map<int, ChampionSession> sessions_;
};

}  // namespace quorbel
