#pragma once

#include "ui/AnimatedCounterTextField.h"
#include "ui/layout/Stack.h"

namespace quorbel {

// What a duel between players has brought: a number, a cross and coins, and the same for armchairs if there
// are any. The numbers count up from 0, and it is never wider than a page.
class DefiRewardCounter : public Row {
 public:
  explicit DefiRewardCounter(int coins = 0, int chairs = 0) : startCoins_(coins), startChairs_(chairs) {}
  void setCoins(int value);
  void setChairs(int value);
  void playCounterAnimations();
  double timeToCount() const { return coins_->timeUntil(1); }  // seconds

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
