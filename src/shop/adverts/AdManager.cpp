#include "shop/adverts/AdManager.h"

#include "core/Game.h"
#include "core/Logger.h"
#include "core/NavigationNotes.h"
#include "core/TextsEnum.h"
#include "device/Adverts.h"
#include "device/AppLife.h"
#include "shop/adverts/AdUnit.h"
#include "ui/popups/FastLoadingPopup.h"
#include "ui/popups/FastPurchaseFailPopup.h"

namespace quorbel {

AdManager& AdManager::instance() {
  static const auto manager = make<AdManager>();
  return *manager;
}

void AdManager::build() {
  limit_ = make<Timer>(LIMIT);
  limit_->onTimer = {this, [this] { answer(false); }};
  AppLife::inst().addEventListener(AppLife::ACTIVATE, {this, &AdManager::onActivate});
  Adverts::inst().start(AdUnit::application());
  fetchAd(AD_START);
}

bool AdManager::hasFetchedAd() const { return !showing_ && Adverts::inst().isReady(); }

void AdManager::fetchAd(const std::string& place, Callback<bool> callback) {
  if (!Adverts::inst().isSupported()) return callback(false);
  if (hasFetchedAd()) return callback(true);
  if (callback) fetched_ = std::move(callback);  // who only wants one to be there sends nobody away
  if (isFetchInProgress()) return;
  Logger::logToFile("[AdManager]", "load", place);
  loading_ = true;
  limit_->start();
  Adverts::inst().load(AdUnit::of(place), {this, &AdManager::answer});
}

void AdManager::fetchForPlayer(const std::string& place, Callback<bool> callback) {
  if (hasFetchedAd()) return callback(true);
  sendNotification(ShowPopupNote(FastLoadingPopup::NAME, {{"text", TextsEnum::WAITING_ACTION}}));
  const auto tell = [this, callback](bool ready) {
    sendNotification(HidePopupNote(FastLoadingPopup::NAME));
    if (!ready) sendNotification(ShowPopupNote(FastPurchaseFailPopup::NAME, {{"text", TextsEnum::FAILURE}}));
    callback(ready);
  };
  fetchAd(place, {this, tell});
}

void AdManager::answer(bool ready) {
  if (!loading_) return;  // too late, but a loaded advert can still be shown
  loading_ = false;
  limit_->reset();
  Logger::logToFile("[AdManager]", ready ? "ready" : "no advert");
  const auto asked = std::exchange(fetched_, {});
  asked(ready);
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
  if (!std::exchange(showing_, false)) return;
  Game::mute(false);
  const auto closed = std::exchange(closed_, {});
  closed();
}

}  // namespace quorbel
