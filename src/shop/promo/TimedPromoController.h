#pragma once

#include <optional>

#include "core/AbstractModel.h"
#include "core/SOEnum.h"
#include "core/SORepository.h"
#include "core/TimersPool.h"
#include "server/PurchaseVO.h"

namespace quorbel {

struct AppActivateDeactivateNote;

// The offer that runs for some hours on this device. The catalogue brings it; each one starts once, offers
// itself in a popup and stays as a badge on the map until its time is over, whether the game runs or not. A
// larger gauge isn't offered to a player who has it for good.
class TimedPromoController : public AbstractModel {
 public:
  static constexpr const char* PROMO = "promo";  // the shared countdown
  static constexpr int STATE_IDLE = 0, STATE_ACTIVE = 2;
  static TimedPromoController& inst();
  static void forget();  // tests: the next use begins as after a restart

  void checkProductsForTimedPromo();  // the catalogue is up to date
  bool isPromoActive(const PurchasePtr& item) const {
    return state_ == STATE_ACTIVE && item && item == item_;
  }
  static TimerVO& countdown() { return TimersPool::inst().getTimerVO(PROMO, "00:00:00"); }
  // The popup, if it is due. In any case `next` follows: when it has closed, or at once.
  void showPopup(Callback<> next = nullptr);

 protected:
  void build() override;

 private:
  void state(int v);
  void announce();       // the badge's content
  bool isOwned() const;  // there is nothing left to offer
  void tick(double seconds);
  void onPopupClosed();
  void onActivity(const AppActivateDeactivateNote& note);
  void load();
  void save();

  SORepository store_{SOEnum::TIMEDPROMO_SO_NAME};
  PurchasePtr item_;
  std::optional<double> expirationDate_;  // tells one promotion from the next
  int state_ = STATE_IDLE;
  bool popupIsDue_ = false;
  Callback<> next_;
};

}  // namespace quorbel
