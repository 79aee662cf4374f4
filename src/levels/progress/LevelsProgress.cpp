#include "levels/progress/LevelsProgress.h"

#include <algorithm>

namespace quorbel {

void LevelsProgress::init(const Levels& levels) {
  BaseLevelsProgress::init(levels);
  for (const auto& [id, level] : levels) {
    if (records_.count(id)) continue;
    records_[id].id = id;
    records_[id].progressIndex = level->index;
  }
}

void LevelsProgress::deleteLevel(int id) {
  records_.erase(id);
  won_.erase(id);
}

bool LevelsProgress::setLevelProgress(int id, int result) {
  record(id).setLevelProgress(result);
  return true;
}

int LevelsProgress::levelStatus(int id) const {
  const auto found = records_.find(id);
  if (of(id).isComplete()) return LevelEnum::STATUS_IS_COMPLETED;
  return found == records_.end() ? LevelEnum::STATUS_IS_SPECIAL : found->second.status;
}

int LevelsProgress::getLastOpenedLevelIndex() const {
  int last = 1;
  for (const auto& [id, record] : records_) last = std::max(last, record.viewIndex);
  return last;
}

int LevelsProgress::incLevelVisitsCount(int id) { return records_[id].visitsCount++; }

LevelProgressModel LevelsProgress::current(const LevelProgressModel& record) const {
  LevelProgressModel now = record;
  now.status = levelStatus(record.id);
  return now;
}

Value LevelsProgress::toLocalObject() const {
  Value::List list;
  for (const auto& [id, record] : records_) list.push_back(current(record).toLocalObject(of(id).toObject()));
  return list;
}

Value LevelsProgress::toRemoteObject() const {
  Value::List list;
  for (const auto& [id, record] : records_) list.push_back(current(record).toRemoteObject(of(id).toObject()));
  for (const Value& sent : elsewhere_) {
    const int id = int(sent["id"].integer());
    if (id > 0 && !records_.count(id)) list.push_back(sent);
  }
  return list;
}

void LevelsProgress::fromLocalObj(const Value& stored) {
  for (const Value& sent : stored.list()) {
    const int id = int(sent["id"].integer());
    if (id <= 0) continue;
    records_[id].fromLocalObject(sent);
    won_[id] = LevelProgress::fromObject(sent["progress"]);
  }
}

void LevelsProgress::setForceProgress(const Value& remote) {
  elsewhere_ = remote.list();
  for (const Value& sent : remote.list()) {
    const auto found = records_.find(int(sent["id"].integer()));
    if (found == records_.end()) continue;
    found->second.fromRemoteObject(sent);
    won_[found->first] = LevelProgress::fromObject(sent["p"]);
  }
}

SyncResult LevelsProgress::sync(const Value& remote) {
  SyncResult result;
  elsewhere_ = remote.list();
  for (const Value& sent : remote.list()) {
    const auto found = records_.find(int(sent["id"].integer()));
    if (found == records_.end()) continue;
    const int id = found->first, status = levelStatus(id);
    LevelProgressModel other;
    other.fromRemoteObject(sent);
    found->second.status = std::max(status, other.status);
    const auto progress = LevelProgress::fromObject(sent["p"]);
    result |= {status > other.status || of(id).isAheadOf(progress), other.status > status};
    result.wasBetterResults |= won_[id].takeBetter(progress);
  }
  // A special level that was begun is always sent.
  for (const auto& [id, progress] : won_) result.needSave |= !progress.tokens(0).empty();
  return result;
}

void LevelsProgress::reset() {
  won_.clear();
  elsewhere_.clear();
  for (auto& [id, record] : records_) record.reset();
}

}  // namespace quorbel
