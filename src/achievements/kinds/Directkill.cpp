#include "achievements/kinds/Directkill.h"

#include "achievements/AchEnum.h"

namespace quorbel {

void Directkill::operation(const std::string& name, const Value& level) {
  const std::string key = level.text();
  const bool isOpen = !ids_.has(key) || ids_[key].integer() == LEFT;
  const bool isLost = ids_[key].integer() == LOST;
  if (name == AchOperation::INC && !isLost) {
    ids_.set(key, int(WON));
    _value = 1;
  }
  if (name == AchOperation::RESET) {
    ids_.set(key, int(LOST));
    _value = 0;
  }
  if (name == AchOperation::DEACTIVATE && isOpen) ids_.set(key, int(LEFT));
  if (name == AchOperation::REINITAPP) {
    const auto tries = ids_.map();
    for (const auto& [place, result] : tries)
      if (result.integer() != WON) ids_.erase(place);
  }
}

void Directkill::fillFromObject(const Value& stored) {
  Achievement::fillFromObject(stored);
  for (const auto& [place, result] : stored["ids"].map())
    ids_.set(place, result.integer() == LEFT ? int(LOST) : int(result.integer()));
}

}  // namespace quorbel
