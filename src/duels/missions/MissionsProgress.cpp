/*
 * Holds one shared record for each place on the map and merges in lists from elsewhere, raising
 * values but not lowering them.
 */
#include "duels/missions/MissionsProgress.h"

#include "core/Constants.h"

namespace quorbel {

MissionProgressPtr MissionsProgress::of(int missionId, int position, int championIndex) {
  // The mission's id isn't part of the key, so a record that exists keeps the id it has.
  auto& record = records_[{position, championIndex}];
  if (!record) {
    record = std::make_shared<MissionProgressVO>();
    record->id = missionId;
    record->level = position;
    record->champion = championIndex;
  }
  return record;
}

void MissionsProgress::updateCanSkip(MissionProgressVO& progress) {
  progress.canSkip = progress.fails >= Constants::gameNumber(GameConst::PARAM_MISSION_AMOUNT_FAILURES);
}

Value MissionsProgress::toArray() const {
  Value::List list;
  for (const auto& [place, record] : records_) list.push_back(record->toObject());
  return list;
}

SyncResult MissionsProgress::takeBetter(const Value& list) {
  // More records here than in the list means that the sender lacks some.
  SyncResult result{.needSave = !list.isList() || records_.size() > list.size()};
  const auto takeHigher = [&result](int& own, int other, bool isSent) {
    // With 2 here, a sent 3 is taken over and sets wasBetterResults; a sent 1 is ignored and sets
    // needSave, as does a missing value.
    result.needSave |= !isSent || other < own;
    if (!isSent || other <= own) return;
    own = other;
    result.wasBetterResults = true;
  };
  for (const Value& sent : list.list()) {
    MissionProgressVO other;
    other.fromObject(sent);
    auto& record = *of(other.id, other.level, other.champion);
    takeHigher(record.fails, other.fails, !sent["fails"].isNull());
    takeHigher(record.progress, other.progress, !sent["progress"].isNull());
  }
  return result;
}

void MissionsProgress::replace(const Value& list) {
  // Pointers handed out earlier keep the old records, which toArray() no longer lists.
  clear();
  for (const Value& stored : list.list()) {
    auto record = std::make_shared<MissionProgressVO>();
    record->fromObject(stored);
    updateCanSkip(*record);
    records_[{record->level, record->champion}] = record;
  }
}

}  // namespace quorbel
