#pragma once

#include "core/AbstractModel.h"
#include "core/SOEnum.h"
#include "core/SORepository.h"
#include "server/PurchaseVO.h"

namespace quorbel {

struct PurchaseStatusNote;

// Offers better tokens to a player who wants to answer in a mode that his tokens don't allow. The countdown
// waits: the first time until the offer has closed, later for two seconds at most. When he buys the tokens,
// the time for the question begins anew. In the duel that teaches tokens the guide explains them instead, and
// where nothing is sold there is only a sound.
class SosJetonBuyFlow : public AbstractModel {
 public:
  static SosJetonBuyFlow& inst();
  bool inProgress() const { return state_ != IDLE; }  // a time-out has to wait until this is over
  bool firstTime() const { return firstTime_; }
  void execute(Callback<> ended);

 protected:
  void build() override;

 private:
  enum State { IDLE = -1, DEFAULT_FLOW, TUTORIAL_FLOW };
  void explain(const char* text, std::function<void()> next);
  void offer(const PurchasePtr& vo);
  void onStatus(const PurchaseStatusNote& note);
  void onClosed();
  void clock(int state);  // sends a PauseGameForTokensPurchaseNote with this state
  void end() { std::exchange(ended_, nullptr)(); }

  SORepository store_{SOEnum::TUTORIAL_SO_NAME};
  State state_ = IDLE;
  PurchasePtr offered_;
  Callback<> ended_;
  bool firstTime_ = true, bought_ = false;
};

}  // namespace quorbel
