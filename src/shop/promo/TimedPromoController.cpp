#include "shop/promo/TimedPromoController.h"

#include <algorithm>

#include "core/MainScreens.h"
#include "core/NavigationNotes.h"
#include "core/ViewRegistry.h"
#include "device/Clock.h"
#include "notes/ShopNotes.h"
#include "server/BonusEnum.h"
#include "shop/PurchaseManager.h"
#include "shop/promo/PromoBuyPopup.h"
#include "ui/popups/BasePopup.h"

namespace quorbel {

namespace {
constexpr double HOUR = 3600000;  // milliseconds
constexpr const char* POPUP = PromoBuyPopup::NAME;
std::shared_ptr<TimedPromoController> controller;
}  // namespace

TimedPromoController& TimedPromoController::inst() {
  if (!controller) controller = make<TimedPromoController>();
  return *controller;
}

void TimedPromoController::forget() { controller = nullptr; }

void TimedPromoController::build() {
  listen(&TimedPromoController::onActivity);
  load();
}

void TimedPromoController::checkProductsForTimedPromo() {
  const auto& items = PurchaseManager::instance().purchasesList();
  const auto found = std::ranges::find(items, BonusEnum::PTtimed, &PurchaseVO::type);
  if (found == items.end()) return;
  const auto& offer = *found;
  if (state_ == STATE_IDLE && offer->expiration_date == expirationDate_) {
    offer->isActive = false;  // its time is over
    return;
  }
  item_ = offer;
  expirationDate_ = offer->expiration_date;
  if (state_ == STATE_ACTIVE) return announce();
  if (!offer->isActive || offer->local_timer <= 0 || isOwned()) return;
  countdown().timer = offer->local_timer * HOUR;
  popupIsDue_ = true;
  state(STATE_ACTIVE);
}

void TimedPromoController::state(int v) {
  if (v == state_) return;
  state_ = v;
  const bool onMap = ViewRegistry::currentScreen == MainScreens::MAP;
  if (state_ == STATE_ACTIVE) {
    TimersPool::inst().getTimer(1).add({this, &TimedPromoController::tick});  // before those who show it
    announce();
    if (onMap) sendNotification(TimedPromoViewNote(TimedPromoViewNote::ACTION_SHOW));
  } else {
    countdown().timer = -1;
    popupIsDue_ = false;
    sendNotification(
        TimedPromoViewNote(TimedPromoViewNote::ACTION_HIDE,
                           {TimedPromoViewNote::DISPOSE(true), TimedPromoViewNote::FORCE(!onMap)}));
  }
}

void TimedPromoController::announce() {
  sendNotification(
      TimedPromoViewNote(TimedPromoViewNote::ACTION_INIT, {TimedPromoViewNote::PURCHASE_VO(item_)}));
}

bool TimedPromoController::isOwned() const {
  return item_ && PurchaseManager::instance().isOwned(item_->bonusType);
}

void TimedPromoController::tick(double seconds) {
  if (state_ != STATE_ACTIVE) return;
  countdown().timer -= seconds * 1000;
  if (countdown().timer <= 0 || isOwned()) state(STATE_IDLE);
}

void TimedPromoController::showPopup(Callback<> next) {
  if (!popupIsDue_ || !item_) return next();
  popupIsDue_ = false;
  sendNotification(
      ShowPopupNote(POPUP, {PromoBuyPopup::PURCHASE(item_), PromoBuyPopup::NOT_FOR_SCREEN(true)}));
  const auto popup = getElement<BasePopup>(POPUP);
  if (!popup || !popup->asset()->stage()) return next();
  next_ = std::move(next);
  popup->asset()->addEventListener(BasePopup::CLOSE, {this, &TimedPromoController::onPopupClosed});
}

void TimedPromoController::onPopupClosed() {
  const auto next = std::exchange(next_, {});
  next();
}

void TimedPromoController::onActivity(const AppActivateDeactivateNote& note) {
  if (note.eventType == AppActivateDeactivateNote::DEACTIVATE) return save();
  load();
  TimersPool::inst().getTimer(1).refresh();  // whoever shows the time left
}

void TimedPromoController::save() {
  store_.save(Value::Map{{"local_timer", countdown().timer},
                         {"state", state_},
                         {"date", double(Clock::wall())},
                         {"expirationDate", expirationDate_ ? Value(*expirationDate_) : Value()}});
}

void TimedPromoController::load() {
  const Value saved = store_.load();
  if (!saved.has("date")) return;
  if (const Value& date = saved["expirationDate"]; !date.isNull()) expirationDate_ = date.number();
  const double passed = double(Clock::wall()) - saved["date"].number();
  countdown().timer = saved["local_timer"].number(-1) - std::max(passed, 0.0);  // the clock may be set back
  const bool runs = PurchaseManager::instance().isSupported() && saved["state"].integer() == STATE_ACTIVE &&
                    countdown().timer > 0;
  if (!runs) countdown().timer = -1;
  state(runs ? STATE_ACTIVE : STATE_IDLE);
}

}  // namespace quorbel
