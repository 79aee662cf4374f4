#pragma once

#include "core/AbstractView.h"
#include "shop/promo/TimedPromotionView.h"

namespace quorbel {

struct TimedPromoViewNote;

// The place above the screens where the badge of a timed promotion stands, as TimedPromoViewNote asks.
class PromoBadge : public AbstractView {
 public:
  void veil(bool v);  // beneath a popup, whose title would cut through the countdown

 protected:
  void initializeContent() override;

 private:
  void onNote(const TimedPromoViewNote& note);
  void show(const Callback<>& next);
  void appear();
  void hide(bool force, bool forget);

  std::shared_ptr<TimedPromotionView> _timedPromoView;
};

}  // namespace quorbel
