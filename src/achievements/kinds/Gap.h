#pragma once

#include "achievements/Achievement.h"

namespace quorbel {

// Earned when the value is exactly that of the step, no more and no less.
class Gap : public Achievement {
 public:
  using Achievement::Achievement;

 protected:
  double getPercent(std::size_t target) const override { return _value == threshold(target); }
};

}  // namespace quorbel
