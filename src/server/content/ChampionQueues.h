#pragma once

#include <map>

#include "core/SORepository.h"
#include "server/content/ChampionSession.h"

namespace quorbel {

// The queues in which the quizzes of each champion wait to be played. They are saved on this device.
class ChampionQueues {
 public:
  ChampionQueues();

  // Builds the champion's queue anew if his quizzes have changed or were all played. `rows` are his quizzes,
  // at least one, in random order. Returns the ids of the new queue, or nothing if the queue stays as it is.
  std::vector<int> update(int championID, Database::Rows rows);
  int next(int championID);  // the id of the quiz to play now

  // Removes the queue of a champion who was beaten. Returns the quizzes that were reserved for it and never
  // played.
  std::vector<int> drop(int championID);

 private:
  void save();

  SORepository repository_;
  std::map<int, ChampionSession> sessions_;
};

}  // namespace quorbel
