/*
 * Holds one champion's quizzes as a list of ids with an index to the next one, and converts them
 * to a stored value and back. Played ids stay in the list in front of the index, so the whole list
 * can still be compared with the champion's current quizzes.
 */
#include "server/content/ChampionSession.h"

#include <algorithm>

namespace quorbel {

void ChampionSession::init(int newIndex, std::vector<int> newQuizzes, bool refilled) {
  index = newIndex;
  quizzes = std::move(newQuizzes);
  isRefilled = refilled;
}

bool ChampionSession::checkQuizzeListForUpdate(const Database::Rows& rows) const {
  // The order doesn't count, as the rows come in random order: for the queue 3, 8, 5 the rows 5,
  // 3, 8 are no change, but 5, 3, 9 are.
  return quizzes.size() != rows.size() || std::any_of(rows.begin(), rows.end(), [this](const Value& row) {
           return std::count(quizzes.begin(), quizzes.end(), int(row["id"].integer())) == 0;
         });
}

std::vector<int> ChampionSession::notPlayed() const {
  // With index 1 the queue 3, 8, 5 gives 8, 5. A stored index may lie beyond the end of the list;
  // the clamp then gives an empty result.
  return {quizzes.begin() + std::clamp(index, 0, int(quizzes.size())), quizzes.end()};
}

Value ChampionSession::toObject() const {
  return Value::Map{{"index", index},
                    {"quizzes", Value::List(quizzes.begin(), quizzes.end())},
                    {"championID", championID},
                    {"isRefilled", isRefilled}};
}

void ChampionSession::fromObject(const Value& stored) {
  // Anything but a map leaves the defaults, an empty queue that asks to be filled.
  if (!stored.isMap()) return;
  std::vector<int> ids;
  for (const auto& id : stored["quizzes"].list()) ids.push_back(int(id.integer()));
  championID = int(stored["championID"].integer());
  // A negative index becomes 0, since the index is later used as a subscript.
  init(std::max(int(stored["index"].integer()), 0), std::move(ids), stored["isRefilled"].boolean());
}

}  // namespace quorbel
