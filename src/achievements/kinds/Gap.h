#pragma once

#include "achievements/Achievement.h"

namespace quorbel {

// Exactly this value, no more and no less.
class Gap : public Achievement {
 public:
  using Achievement::Achievement;

 protected:
  double getPercent(std::size_t target) const override { return _value == threshold(target); }
};

}  // namespace quorbel
