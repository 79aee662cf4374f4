#pragma once

#include <vector>

#include "achievements/Achievement.h"

namespace quorbel {

// A won duel whose first questions brought exactly so many points: [P] and [Q] of the description.
class Leastone : public Achievement {
 public:
  Leastone(AchievementDefinition definition, int points, int questions)
      : Achievement(std::move(definition)), points_(points), questions_(questions) {}
  void operation(const std::string& name, const Value& argument) override;
  bool check() override;

 protected:
  bool isReached(std::size_t target) const override;
  std::string getDescription(std::size_t) const override;

 private:
  int points_, questions_;
  std::vector<int> duel_;  // the points of its questions so far
  bool isWon_ = false;
};

}  // namespace quorbel
