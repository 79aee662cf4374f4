/*
 * Hands out each champion's quizzes one by one and remembers across restarts how far each queue
 * has been played. The queues are loaded once, into sessions_, and next and drop write all of them
 * back. Call update before next, so that a queue that is new, changed or played to its end is
 * filled first. What update changes is only in memory until one of the other two saves it.
 */
#include "server/content/ChampionQueues.h"

#include <cstdlib>

#include "core/SOEnum.h"

namespace quorbel {

namespace {
constexpr const char* FIELD = "championsQuizzes";
}

ChampionQueues::ChampionQueues() {
  const Value stored = repository_.load(SOEnum::DATABASE_MANAGER_HELPER_SO_NAME);
  for (const auto& [id, session] : stored[FIELD].map()) sessions_[std::atoi(id.c_str())].fromObject(session);
}

std::vector<int> ChampionQueues::update(int championID, Database::Rows rows) {
  const auto found = sessions_.find(championID);
  const bool changed = found == sessions_.end() || found->second.checkQuizzeListForUpdate(rows);
  const bool refill = !changed && found->second.isNeedRefill();
  if (!changed && !refill) return {};
  // Nobody plays the same quiz twice in a row as long as there is another one.
  if (refill && rows.front()["id"].integer() == found->second.quizzes.back()) {
    // With four rows the first changes places with rows[2]; a single row stays where it is, as 1 /
    // 2 is 0. The old queue has a last quiz here, because an unchanged queue is as long as `rows`.
    std::swap(rows.front(), rows[rows.size() / 2]);
  }
  std::vector<int> ids;
  for (const auto& row : rows) ids.push_back(int(row["id"].integer()));
  auto& session = sessions_[championID];
  session.championID = championID;
  session.init(0, ids, refill);
  return ids;
}

int ChampionQueues::next(int championID) {
  auto& session = sessions_[championID];
  // An unknown champion gets an empty queue here, which counts as played to its end and gives 0.
  // Otherwise the index moves on and is saved at once, so that a restart doesn't bring the same
  // quiz again.
  const int id = session.isNeedRefill() ? 0 : session.quizzes[std::size_t(session.index++)];
  save();
  return id;
}

std::vector<int> ChampionQueues::drop(int championID) {
  std::vector<int> released;
  const auto found = sessions_.find(championID);
  // In a refilled queue each quiz has been played in an earlier round, so none of it is released.
  if (found != sessions_.end() && !found->second.isRefilled) released = found->second.notPlayed();
  sessions_.erase(championID);
  save();
  return released;
}

void ChampionQueues::save() {
  Value::Map stored;
  for (const auto& [id, session] : sessions_) stored[std::to_string(id)] = session.toObject();
  repository_.save(Value::Map{{FIELD, stored}}, SOEnum::DATABASE_MANAGER_HELPER_SO_NAME);
}

}  // namespace quorbel
