#include "achievements/Achievements.h"

#include "core/SOEnum.h"

namespace quorbel {

Achievements::Achievements() : store_(SOEnum::ACHIEVEMENT_SO_NAME) { counts_ = store_.load()["counts"]; }

void Achievements::counting(const Value& event) {
  const std::string type = event["type"].text();
  if (type.empty()) return;
  counts_.set(type, counted(type) + 1);
  store_.save(Value::Map{{"counts", counts_}});
}

int Achievements::counted(const std::string& type) const { return int(counts_[type].integer()); }

}  // namespace quorbel
