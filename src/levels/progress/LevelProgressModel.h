#pragma once

#include "device/Value.h"
#include "levels/LevelEnum.h"

namespace quorbel {

// A special level's place on the map, its status, and how often it was visited.
struct LevelProgressModel {
  static constexpr int NOT_PLACED = -1;

  int id = 0;
  int type = LevelEnum::TYPE_SPECIAL;
  int viewIndex = NOT_PLACED;  // its place in the order of the map, from 0
  int progressIndex = 0;       // the level's number
  int status = LevelEnum::STATUS_IS_SPECIAL;
  int visitsCount = 0;

  void fromLocalObject(const Value& stored);
  void fromRemoteObject(const Value& sent);
  Value toLocalObject(const Value& progress) const;
  Value toRemoteObject(const Value& progress) const;
  void reset();  // forgets its place, status and visits
};

}  // namespace quorbel
