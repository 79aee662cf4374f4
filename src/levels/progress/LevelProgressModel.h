#pragma once

#include "device/Value.h"
#include "levels/LevelEnum.h"

namespace quorbel {

// Where a special level stands on the map and what has become of it.
struct LevelProgressModel {
  static constexpr int NOT_PLACED = -1;

  int id = 0;
  int type = LevelEnum::TYPE_SPECIAL;
  int viewIndex = NOT_PLACED;  // in the sequence, from 0
  int progressIndex = 0;       // the level's number
  int status = LevelEnum::STATUS_IS_SPECIAL;
  int visitsCount = 0;  // how often it was opened

  void fromLocalObject(const Value& stored);
  void fromRemoteObject(const Value& sent);
  Value toLocalObject(const Value& progress) const;
  Value toRemoteObject(const Value& progress) const;
  void reset();  // it keeps its identity
};

}  // namespace quorbel
