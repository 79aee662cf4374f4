#pragma once

#include <optional>

#include "core/AbstractModel.h"
#include "core/SOEnum.h"
#include "core/SORepository.h"
#include "core/TimersPool.h"
#include "server/PurchaseVO.h"

namespace quorbel {

struct AppActivateDeactivateNote;

// Runs the timed promotion: an offer of the catalogue that the player can take for some hours only. Each
// promotion starts once on this device. It is shown in a popup, then as a badge on the map until its time is
// over, which also passes while the game is closed. Extensions of the gauge aren't offered to a player who
// has the permanent one.
class TimedPromoController : public AbstractModel {
 public:
  static constexpr const char* PROMO = "promo";  // the name of the countdown in TimersPool
  static constexpr int STATE_IDLE = 0, STATE_ACTIVE = 2;
  static TimedPromoController& inst();
  static void forget();  // tests: the next use begins as after a restart

  void checkProductsForTimedPromo();  // looks for a promotion in the updated catalogue
  bool isPromoActive(const PurchasePtr& item) const {
    return state_ == STATE_ACTIVE && item && item == item_;
  }
  static TimerVO& countdown() { return TimersPool::inst().getTimerVO(PROMO, "00:00:00"); }
  // Shows the popup, if it is due. `next` is called when that has closed, or at once if there is none.
  void showPopup(Callback<> next = nullptr);

 protected:
  void build() override;

 private:
  void state(int v);
  void announce();       // tells the badge what is offered
  bool isOwned() const;  // see PurchaseManager::isOwned()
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
