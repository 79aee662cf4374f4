#pragma once

#include "core/AbstractView.h"
#include "shop/promo/TimedPromotionView.h"

namespace quorbel {

struct TimedPromoViewNote;

// The layer above the screens with the badge of a timed promotion. A TimedPromoViewNote
// shows or hides the badge.
class PromoBadge : public AbstractView {
 public:
  void veil(bool v);  // hides the badge beneath a popup, whose title would cut through the countdown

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
