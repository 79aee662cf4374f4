#include "achievements/kinds/Meticulous.h"

#include "achievements/AchEnum.h"

namespace quorbel {

void Meticulous::operation(const std::string& name, const Value& argument) {
  const auto mode = std::size_t(argument.integer());
  if (name == AchOperation::INC && mode < answers_.size()) ++answers_[mode];
  if (name == AchOperation::SET_VALUE) isWon_ = argument.boolean();
  if (name == AchOperation::RESET) {
    answers_ = {};
    isWon_ = false;
  }
}

bool Meticulous::check() {
  const bool obtained = Achievement::check();
  operation(AchOperation::RESET, {});
  return obtained;
}

}  // namespace quorbel
