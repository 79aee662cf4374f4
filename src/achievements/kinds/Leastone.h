#pragma once

#include <vector>

#include "achievements/Achievement.h"

namespace quorbel {

// Earned by a won duel whose first questions brought exactly a certain number of points. In the description
// [P] stands for the points and [Q] for the number of questions.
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
  std::vector<int> duel_;  // the points of each question in the duel so far
  bool isWon_ = false;
};

}  // namespace quorbel
