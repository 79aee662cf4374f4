#include "levels/progress/LevelProgressModel.h"

#include <algorithm>

namespace quorbel {

namespace {

int statusOf(const Value& value) {
  return int(
      std::clamp<std::int64_t>(value.integer(), LevelEnum::STATUS_IS_COSED, LevelEnum::STATUS_IS_COMPLETED));
}

int placeOf(const Value& value) {
  return int(std::clamp<std::int64_t>(value.integer(LevelProgressModel::NOT_PLACED),
                                      LevelProgressModel::NOT_PLACED, 1 << 20));
}

}  // namespace

void LevelProgressModel::fromLocalObject(const Value& stored) {
  id = int(stored["id"].integer());
  type = int(stored["type"].integer(LevelEnum::TYPE_SPECIAL));
  viewIndex = placeOf(stored["viewIndex"]);
  progressIndex = int(stored["progressIndex"].integer());
  status = statusOf(stored["status"]);
  visitsCount = int(stored["visitsCount"].integer());
}

void LevelProgressModel::fromRemoteObject(const Value& sent) {
  viewIndex = placeOf(sent["vI"]);
  progressIndex = int(sent["pI"].integer());
  status = statusOf(sent["s"]);
}

Value LevelProgressModel::toLocalObject(const Value& progress) const {
  return Value::Map{{"id", id},
                    {"type", type},
                    {"viewIndex", viewIndex},
                    {"progressIndex", progressIndex},
                    {"status", status},
                    {"progress", progress},
                    {"visitsCount", visitsCount}};
}

Value LevelProgressModel::toRemoteObject(const Value& progress) const {
  return Value::Map{{"id", id}, {"vI", viewIndex}, {"pI", progressIndex}, {"s", status}, {"p", progress}};
}

void LevelProgressModel::reset() {
  viewIndex = NOT_PLACED;
  status = LevelEnum::STATUS_IS_SPECIAL;
  visitsCount = 0;
}

}  // namespace quorbel
