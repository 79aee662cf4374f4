#pragma once

#include "achievements/AchEnum.h"
#include "achievements/Achievement.h"
#include "device/contains.h"

namespace quorbel {

// Earned when somebody who has won before loses. No badge is of this kind at the moment.
class Itwasjust : public Achievement {
 public:
  using Achievement::Achievement;
  void operation(const std::string& name, const Value& who) override {
    if (name == AchOperation::SET_WINNER) winners_.push(who);
    if (name == AchOperation::SET_LOSER && contains(winners_.list(), who)) losers_.push(who);
  }
  Value toObject() const override {
    Value stored = toObjectWith("winners", winners_);
    stored.set("losers", losers_);
    return stored;
  }
  void fillFromObject(const Value& stored) override {
    Achievement::fillFromObject(stored);
    winners_ = stored["winners"];
    losers_ = stored["losers"];
  }

 protected:
  bool isReached(std::size_t target) const override { return target == 0 && losers_.size() > 0; }

 private:
  Value winners_, losers_;
};

}  // namespace quorbel
