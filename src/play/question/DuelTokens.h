#pragma once

#include <algorithm>
#include <numeric>
#include <optional>

#include "play/question/TokenRow.h"

namespace quorbel {

// The tokens that a player has left in a duel against a champion. Each question uses one up, and the token's
// colours decide in which modes the player may answer.
class DuelTokens {
 public:
  void deal(const std::vector<int>& points) { counts_ = TokenRow::countsOf(points); }
  const TokenRow::Counts& counts() const { return counts_; }
  int total() const { return std::accumulate(counts_.begin(), counts_.end(), 0); }

  bool allows(int answerType) const { return cheapest(answerType).has_value(); }

  // Uses up the cheapest token that allows this answer mode (NONE: the cheapest of all)
  // and returns its group.
  std::optional<int> use(int answerType) {
    const auto group = cheapest(answerType);
    if (group) --counts_[std::size_t(*group)];
    return group;
  }

  bool canImprove() const { return counts_.back() < total(); }
  // Gives all three colours to the `count` cheapest tokens.
  void improve(int count) {
    count = std::min(count, total());
    counts_.back() += count;
    for (int& group : counts_) {
      const int taken = std::min(group, count);
      group -= taken;
      count -= taken;
    }
  }

 private:
  std::optional<int> cheapest(int answerType) const {
    for (int group = std::max(answerType, 1) - 1; group < TokenRow::GROUPS; ++group) {
      if (counts_[std::size_t(group)] > 0) return group;
    }
    return std::nullopt;
  }

  TokenRow::Counts counts_{};
};

}  // namespace quorbel
