#pragma once

#include <string>

#include "device/Adverts.h"
#include "shop/AdManager.h"

namespace quorbel {

// Adverts that earn something. Without adverts none is offered. Nobody counts them yet.
class RewardingManager : public EventDispatcher {
 public:
  static constexpr const char* COMPLETE = "complete";
  static RewardingManager& instance() {
    static const auto manager = make<RewardingManager>();
    return *manager;
  }
  // Raises "complete" on the instance, which may happen inside the call.
  static void init() { instance().dispatchEvent(COMPLETE); }
  bool isQuestionRewardAvailable() const { return false; }
  bool isDoubleWinRewarAvailable() const { return Adverts::inst().isSupported(); }
  bool isMissionSkipRewardAvailable() const { return Adverts::inst().isSupported(); }
  // Once it has been watched: true.
  void showAd(const std::string& place, int /*useType*/, Callback<bool> callback) {
    AdManager::instance().fetchAd(
        place, {this, [this, callback](bool ready) {
                  if (!ready) return callback(false);
                  AdManager::instance().showFetchedAd({this, [callback] { callback(true); }});
                }});
  }
  void stop() {}
};

}  // namespace quorbel
