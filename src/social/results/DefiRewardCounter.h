#pragma once

#include "ui/AnimatedCounterTextField.h"
#include "ui/layout/Stack.h"

namespace quorbel {

// Shows in one row what the player has won in a duel with another player: the number of coins and, if he has
// won any, of armchairs. The numbers count up from 0. The row shrinks if it would be wider than the page.
class DefiRewardCounter : public Row {
 public:
  explicit DefiRewardCounter(int coins = 0, int chairs = 0) : startCoins_(coins), startChairs_(chairs) {}
  void setCoins(int value);
  void setChairs(int value);
  void playCounterAnimations();
  double timeToCount() const { return coins_->timeUntil(1); }  // in seconds

 protected:
  void build() override;

 private:
  using Counter = std::shared_ptr<AnimatedCounterTextField>;
  Counter addGroup(const char* texture, double size, double gap);
  void show(const Counter& counter, int value);

  int startCoins_, startChairs_;
  Counter coins_, chairs_;
};

}  // namespace quorbel
