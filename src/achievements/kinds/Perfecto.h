#pragma once

#include <algorithm>

#include "achievements/Achievement.h"

namespace quorbel {

// Right answers in a row. A streak that was long enough counts even if it has ended before anybody looked.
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
  double longest_ = 0;  // in this run
};

}  // namespace quorbel
