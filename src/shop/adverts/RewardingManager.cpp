/*
 * Checks rewards against the limits from the content database and pays the waiting callback once
 * an advert has been watched. load() combines the limits with the stored counts in uses_. earn()
 * and showAd() note the place, the use and the callback, then lead to attempt(), which shows an
 * advert or fetches one and tries again later. When the advert closes, onWatched() counts it and
 * answers true.
 */
#include "shop/adverts/RewardingManager.h"

#include "core/Logger.h"
#include "device/Adverts.h"
#include "server/StatisticManager.h"
#include "server/content/DatabaseManager.h"

namespace quorbel {

namespace {

constexpr double HOUR = 3600000, RETRY = 1000;  // milliseconds
constexpr const char* TAG = "[RewardingManager]";

constexpr struct {
  int use, group;
} USES[] = {{RewardEnum::TYPE_MORE_QUESTIONS, RewardEnum::GROUP_COMMON},
            {RewardEnum::TYPE_SKIP_MISSION, RewardEnum::GROUP_COMMON},
            {RewardEnum::TYPE_SOS_JETON, RewardEnum::GROUP_COMMON},
            {RewardEnum::TYPE_DOUBLE_WIN, RewardEnum::GROUP_DOUBLE_WIN},
            {RewardEnum::TYPE_SHOP_ADS, RewardEnum::GROUP_SHOP_ADS}};

}  // namespace

RewardingManager& RewardingManager::instance() {
  static const auto manager = make<RewardingManager>();
  return *manager;
}

void RewardingManager::build() {
  retry_ = make<DelayCall>(RETRY);
  retry_->delayClouser = {this, &RewardingManager::attempt};
}

void RewardingManager::load() {
  const auto failed = [this](const std::string& why) {
    Logger::logToFile(TAG, "no limits, no rewards:", why);
    dispatchEvent(ERROR);
  };
  auto& content = DatabaseManager::instance();
  if (!content.isOpen()) return failed("the content is closed");
  const auto onRows = [this](const std::vector<Value>& rows) {
    limits(rows);
    dispatchEvent(COMPLETE);
  };
  content.getRewards({this, onRows}, {this, [failed](const SqlError& error) { failed(error.message); }});
}

// Gives each type its own counter with the limits of its group. A row with type 0, time 24 and
// count 5 allows five adverts in 24 * 3600000 = 86400000 ms for each of the three common types,
// not five for all of them together. A type whose group has no row stays out of uses_ and is never
// available.
void RewardingManager::limits(const std::vector<Value>& rows) {
  const Value counted = store_.load();
  uses_.clear();
  for (const auto& [use, group] : USES) {
    for (const auto& row : rows) {
      if (row["type"].integer(-1) != group) continue;
      RewardingVO limit(row["time"].number() * HOUR, int(row["count"].integer()));
      limit.fromObject(counted[std::to_string(use)]);
      // If a group has several rows, the last one counts.
      uses_.insert_or_assign(use, limit);
    }
  }
}

bool RewardingManager::isRewardAvailable(int use) {
  const auto found = uses_.find(use);
  return Adverts::inst().isSupported() && found != uses_.end() && found->second.isAvailable();
}

void RewardingManager::earn(const std::string& place, int use, Callback<bool> callback) {
  // An earlier request hears false here, before expect() replaces its callback.
  stop();
  expect(place, use, std::move(callback));
  const auto onAnswer = [this](bool ready) {
    if (ready)
      attempt();
    else
      answer(false);
  };
  AdManager::instance().fetchForPlayer(place, {this, onAnswer});
}

void RewardingManager::showAd(const std::string& place, int use, Callback<bool> callback) {
  expect(place, use, std::move(callback));
  attempt();
}

void RewardingManager::expect(const std::string& place, int use, Callback<bool> callback) {
  place_ = place;
  use_ = use;
  callback_ = std::move(callback);
}

void RewardingManager::attempt() {
  retry_->reset();
  auto& adverts = AdManager::instance();
  if (adverts.isShowing()) return;  // it pays whoever waits when it ends
  if (adverts.hasFetchedAd()) return adverts.showFetchedAd({this, &RewardingManager::onWatched});
  // While a load is under way this only joins it, so trying every second does not start a load
  // every second. The tries go on until an advert can be shown or stop() resets the timer.
  adverts.fetchAd(place_);
  retry_->start();
}

void RewardingManager::onWatched() {
  // After stop() use_ is -1, which has no entry, so an advert whose wait was given up is not
  // counted.
  if (const auto found = uses_.find(use_); found != uses_.end()) {
    found->second.complete();
    store_.save(Value::Map{{std::to_string(use_), found->second.toObject()}});
  }
  StatisticManager::instance().sendTag("Lancement::Publicite_interstitiel");
  answer(true);
}

void RewardingManager::stop() {
  // The fetch callback and the timer go first, so neither can call attempt() for a request that
  // has been answered.
  AdManager::instance().clearFetchCallback(this);
  retry_->reset();
  answer(false);
}

// Whoever is told may close his popup, which stops the wait again.
void RewardingManager::answer(bool watched) {
  // Both fields are cleared before the call. A stop() from inside the callback then finds nobody
  // to tell, and a new request made there is not wiped out afterwards.
  use_ = -1;
  const auto waiting = std::exchange(callback_, {});
  waiting(watched);
}

}  // namespace quorbel
