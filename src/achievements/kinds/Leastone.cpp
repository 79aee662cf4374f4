#include "achievements/kinds/Leastone.h"

#include <algorithm>
#include <numeric>

#include "achievements/AchEnum.h"
#include "core/TextUtils.h"

namespace quorbel {

void Leastone::operation(const std::string& name, const Value& argument) {
  if (name == AchOperation::SET_VALUE) duel_.push_back(int(argument.integer()));
  if (name == AchOperation::SET_RESULT) isWon_ = argument.boolean();
  if (name == AchOperation::RESET) {
    duel_.clear();
    isWon_ = false;
  }
}

bool Leastone::isReached(std::size_t target) const {
  const auto first = std::min(std::size_t(questions_), duel_.size());
  return target == 0 && isWon_ && std::accumulate(duel_.begin(), duel_.begin() + long(first), 0) == points_;
}

bool Leastone::check() {
  const bool obtained = Achievement::check();
  if (obtained) _value = 1;
  operation(AchOperation::RESET, {});
  return obtained;
}

std::string Leastone::getDescription(std::size_t) const {
  const auto text = TextUtils::filled(definition().description, "[P]", std::to_string(points_));
  return TextUtils::filled(text, "[Q]", std::to_string(questions_));
}

}  // namespace quorbel
