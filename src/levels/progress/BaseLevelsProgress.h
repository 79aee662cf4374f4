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

  const LevelProgress& of(int key) const;               // never played: an empty one
  LevelProgress& record(int key) { return won_[key]; }  // to write a result into
  virtual bool setLevelProgress(int key, int result);   // of the super champion's duel; needs an entry
  int getChallengedChampionsCount() const;

  virtual bool levelIsOpen(int key) const;
  virtual int levelStatus(int key) const;  // of its page, a status of LevelEnum
  virtual int getLastOpenedLevelIndex() const;
  virtual int incLevelVisitsCount(int /*key*/) { return -1; }  // nobody counts the visits of a default level
  bool openNextLevel();  // bought: the one after the last that has an entry

  // The stored and the sent form: {level: {champion: {slot: points, 6: duel}, 6: super champion's duel}}.
  // Lists in the place of maps are read alike.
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
  int count_ = 0;  // of the catalogue's levels
};

}  // namespace quorbel
