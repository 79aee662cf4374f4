#pragma once

#include <algorithm>

#include "achievements/Achievement.h"

namespace quorbel {

// Earned by a number of right answers in a row. A streak that was long enough counts even if it has ended
// before the badge is checked.
class Perfecto : public Achievement {
 public:
  using Achievement::Achievement;
  void operation(const std::string& name, const Value& argument) override {
    Achievement::operation(name, argument);
    longest_ = std::max(longest_, _value);
  }

 protected:
  bool isReached(std::size_t target) const override {
    return std::max(longest_, _value) >= threshold(target);
  }

 private:
  double longest_ = 0;  // the longest streak since the game was started
};

}  // namespace quorbel
