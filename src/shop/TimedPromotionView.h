#pragma once

#include "core/AbstractView.h"
#include "core/Params.h"
#include "core/TimerCallbackPool.h"

namespace quorbel {

// The badge of a promotion that runs for a short time. Nothing is for sale yet, so it stays out of sight.
class TimedPromotionView : public AbstractView {
 public:
  static constexpr const char* NAME = "TimedPromotionView";
  explicit TimedPromotionView(TimerCallbackPool& /*everySecond*/) {}
  std::string name() const override { return NAME; }

  void init(const Params& /*data*/) {}
  void show() {}
  bool isShown() const { return false; }
  void hide(bool /*force*/ = false, Callback<> hidden = nullptr) { hidden(); }
  void dispose() { asset()->removeFromParent(true); }
};

}  // namespace quorbel
