#pragma once

#include <cstdint>
#include <vector>

#include "achievements/Achievement.h"

namespace quorbel {

// Earned by a number of right answers within a certain time. The badge has only one step.
class Sprinter : public Achievement {
 public:
  Sprinter(AchievementDefinition definition, std::int64_t period)
      : Achievement(std::move(definition)), period_(period) {}
  void operation(const std::string& name, const Value& argument) override;
  bool check() override;
  Value toObject() const override;
  void fillFromObject(const Value& stored) override;

 protected:
  double getPercent(std::size_t) const override { return 0; }  // only check() knows which answers count
  bool isReached(std::size_t target) const override { return _value >= threshold(target); }

 private:
  std::int64_t period_;              // milliseconds
  std::vector<std::int64_t> times_;  // when the latest right answers came, in milliseconds since 1970
};

}  // namespace quorbel
