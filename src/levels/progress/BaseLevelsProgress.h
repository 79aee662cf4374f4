#pragma once

#include <map>

#include "levels/Level.h"
#include "levels/LevelProgress.h"
#include "server/SyncResult.h"

namespace quorbel {

// What the player has won on the default levels, by level number, and the rules by which they open: a level
// opens when the super champion before it is beaten, or when it was bought.
class BaseLevelsProgress {
 public:
  using Levels = std::map<int, LevelPtr>;  // by id
  virtual ~BaseLevelsProgress() = default;
  virtual void init(const Levels& levels) { count_ = int(levels.size()); }

  const LevelProgress& of(int key) const;               // an empty one if the level was never played
  LevelProgress& record(int key) { return won_[key]; }  // for writing a result; makes a missing entry
  // Records the result of the super champion's duel. Returns false if the level has no entry yet.
  virtual bool setLevelProgress(int key, int result);
  int getChallengedChampionsCount() const;

  virtual bool levelIsOpen(int key) const;
  virtual int levelStatus(int key) const;  // the status of its page, from LevelEnum
  virtual int getLastOpenedLevelIndex() const;
  virtual int incLevelVisitsCount(int /*key*/) { return -1; }  // only those of special levels are counted
  // Opens a level that was bought: the one after the last that has an entry. Returns false if it was open.
  bool openNextLevel();

  // The progress as it is stored and sent: {level: {champion: {slot: points, 6: duel}, 6: super champion's
  // duel}}. Some copies hold lists instead of maps; they are read too.
  virtual Value toLocalObject() const;
  virtual Value toRemoteObject() const { return toLocalObject(); }
  virtual void fromLocalObj(const Value& stored) { won_ = read(stored); }
  virtual void setForceProgress(const Value& remote) { won_ = read(remote); }
  virtual SyncResult sync(const Value& remote);
  virtual void reset() { won_.clear(); }

 protected:
  using Won = std::map<int, LevelProgress>;
  static Won read(const Value& stored);
  bool has(int key) const { return won_.count(key) > 0; }

  Won won_;
  int count_ = 0;  // how many levels the game has
};

}  // namespace quorbel
