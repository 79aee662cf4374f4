#pragma once

#include "levels/progress/BaseLevelsProgress.h"
#include "levels/progress/LevelProgressModel.h"

namespace quorbel {

// What the player has won on the special levels, by level id, and where each of them stands on the map. They
// are open from the beginning. Stored and sent as a list of records. The server may know levels that this
// version of the game doesn't have: their records are sent back unchanged.
class LevelsProgress : public BaseLevelsProgress {
 public:
  void init(const Levels& levels) override;
  const std::map<int, LevelProgressModel>& records() const { return records_; }
  LevelProgressModel& place(int id) { return records_[id]; }
  void deleteLevel(int id);

  bool setLevelProgress(int id, int result) override;
  bool levelIsOpen(int id) const override { return levelStatus(id) != LevelEnum::STATUS_IS_COSED; }
  int levelStatus(int id) const override;
  int getLastOpenedLevelIndex() const override;  // the last place on the map that has one
  int incLevelVisitsCount(int id) override;      // counts a visit; returns how many there were before

  Value toLocalObject() const override;
  Value toRemoteObject() const override;
  void fromLocalObj(const Value& stored) override;
  void setForceProgress(const Value& remote) override;
  SyncResult sync(const Value& remote) override;
  void reset() override;

 private:
  LevelProgressModel current(const LevelProgressModel& record) const;

  std::map<int, LevelProgressModel> records_;
  Value::List elsewhere_;  // the server's records of levels that are only played on other devices
};

}  // namespace quorbel
