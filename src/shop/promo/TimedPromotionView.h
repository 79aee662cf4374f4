#pragma once

#include "core/AbstractView.h"
#include "core/TimerCallbackPool.h"
#include "server/PurchaseVO.h"
#include "shop/promo/SmallBonusIcon.h"
#include "ui/SimpleTextView.h"
#include "ui/buttons/BaseButton.h"

namespace quorbel {

// The badge of the timed promotion on the map: what it offers, and the time left. A tap opens its popup.
class TimedPromotionView : public AbstractView {
 public:
  static constexpr const char* NAME = "TimedPromotionView";
  explicit TimedPromotionView(TimerCallbackPool& everySecond) : everySecond_(everySecond) {}
  std::string name() const override { return NAME; }

  void init(const Params& data);  // {purchaseVO}; without it nothing changes
  void show();
  bool isShown() const { return shown_; }
  void hide(bool force = false, Callback<> hidden = nullptr);
  void dispose() { asset()->removeFromParent(true); }

 protected:
  void initializeContent() override;

 private:
  void update();
  void scaleTo(double scale, const char* easing, Callback<> done);
  void onHidden();

  TimerCallbackPool& everySecond_;
  PurchasePtr item_;
  SpritePtr body_;
  std::shared_ptr<SmallBonusIcon> icon_;
  std::shared_ptr<SimpleTextView> time_;
  TweenPtr tween_;
  Callback<> hidden_;
  bool shown_ = false;
};

}  // namespace quorbel
