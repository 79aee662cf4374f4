/*
 * Queues those who ask for an advert behind a single load. The first request starts it, requests
 * that come meanwhile join the queue, and the service's reply or the time limit, whichever is
 * first, empties the queue through answer(). A loaded advert then waits for showFetchedAd(), and
 * showing_ keeps hasFetchedAd() false until onClosed() has run.
 */
#include "shop/adverts/AdManager.h"

#include "core/Game.h"
#include "core/Logger.h"
#include "core/NavigationNotes.h"
#include "core/TextsEnum.h"
#include "device/Adverts.h"
#include "device/AppLife.h"
#include "notes/ShopNotes.h"
#include "shop/adverts/AdUnit.h"
#include "ui/popups/FastLoadingPopup.h"
#include "ui/popups/FastPurchaseFailPopup.h"

namespace quorbel {

AdManager& AdManager::instance() {
  static const auto manager = make<AdManager>();
  return *manager;
}

void AdManager::build() {
  limit_ = make<DelayCall>(LIMIT);
  limit_->delayClouser = {this, [this] { answer(false); }};
  AppLife::inst().addEventListener(AppLife::ACTIVATE, {this, &AdManager::onActivate});
  Adverts::inst().start(AdUnit::application());
  fetchAd(AD_START);
}

bool AdManager::hasFetchedAd() const { return !showing_ && Adverts::inst().isReady(); }

void AdManager::fetchAd(const std::string& place, Callback<bool> callback) {
  fetch(place, {std::move(callback)});
}

// The waiting popup goes up only where a load can follow. On a system without adverts fetch()
// answers at once, so the player sees at most the failure popup.
void AdManager::fetchForPlayer(const std::string& place, Callback<bool> callback, bool wants) {
  if (hasFetchedAd()) return callback(true);
  const bool comesLater = Adverts::inst().isSupported();
  if (comesLater) sendNotification(FastLoadingPopup::note(TextsEnum::WAITING_ACTION));
  fetch(place, {std::move(callback), comesLater, wants});
}

void AdManager::fetch(const std::string& place, Waiter waiter) {
  if (!Adverts::inst().isSupported() || hasFetchedAd()) return tell(waiter, hasFetchedAd());
  waiters_.push_back(std::move(waiter));
  if (isFetchInProgress()) return;
  Logger::logToFile("[AdManager]", "load", place);
  loading_ = true;
  limit_->start();
  Adverts::inst().load(AdUnit::of(place), {this, &AdManager::answer});
}

void AdManager::answer(bool ready) {
  if (!loading_) return;  // too late, but a loaded advert can still be shown
  // Cleared before the waiters are told, and the queue is swapped out as well, so a callback that
  // asks for another advert starts a new load instead of joining the finished one.
  loading_ = false;
  limit_->reset();
  Logger::logToFile("[AdManager]", ready ? "ready" : "no advert");
  // There is one advert: whoever comes after the one who shows it gets none.
  for (const auto& waiter : std::exchange(waiters_, {})) tell(waiter, ready && hasFetchedAd());
}

// The loading popup is taken down before the callback runs, which leaves the callback free to open
// a popup of its own.
void AdManager::tell(const Waiter& waiter, bool ready) {
  if (waiter.seesPopup) sendNotification(HidePopupNote(FastLoadingPopup::NAME));
  if (waiter.wants && !ready)
    sendNotification(ShowPopupNote(FastPurchaseFailPopup::NAME, {FastPopup::TEXT(TextsEnum::FAILURE)}));
  waiter.callback(ready);
}

// The dropped waiters hear nothing. A load under way goes on, and its advert is there for whoever
// asks next.
void AdManager::clearFetchCallback(const Object* owner) {
  std::erase_if(waiters_, [&](const Waiter& waiter) {
    if (waiter.callback.owner() != owner) return false;
    if (waiter.seesPopup) sendNotification(HidePopupNote(FastLoadingPopup::NAME));
    return true;
  });
}

void AdManager::showFetchedAd(Callback<> closed) {
  if (!hasFetchedAd()) return;
  Logger::logToFile("[AdManager]", "show");
  showing_ = true;
  closed_ = std::move(closed);
  Game::mute(true);
  Adverts::inst().show({this, &AdManager::onClosed});
}

// The game's sound comes back with the game, but not under an advert that is still there.
void AdManager::onActivate() {
  if (showing_) Game::mute(true);
}

void AdManager::onClosed() {
  // A second report of the same closing stops here. State and callback are both cleared before the
  // call, so the callback may already show another advert.
  if (!std::exchange(showing_, false)) return;
  Game::mute(false);
  const auto closed = std::exchange(closed_, {});
  closed();
  sendNotification(AdvertClosedNote());
}

}  // namespace quorbel
