#pragma once

#include "core/AbstractModel.h"
#include "core/SORepository.h"

namespace quorbel {

// Asks for badges to be evaluated: those whose ids the data names (a std::vector<std::string>), or all.
struct CheckAchievementNote : Notification {
  static constexpr const char* NAME = "CheckAchievement";
  explicit CheckAchievementNote(std::any ids = {}) : Notification(NAME, std::move(ids)) {}
};

// Counts what the player does, for the badges. The counts are kept on this device.
class Achievements : public AbstractModel {
 public:
  Achievements();
  void counting(const Value& event);  // a map whose `type` says what has happened
  int counted(const std::string& type) const;

 private:
  SORepository store_;
  Value counts_;
};

}  // namespace quorbel
