#pragma once

#include <string>

#include "device/EventDispatcher.h"

namespace quorbel {

// Adverts that earn something. Without adverts none is offered.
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
  bool isDoubleWinRewarAvailable() const { return false; }
  void showAd(const std::string& /*place*/, int /*useType*/, Callback<bool> callback) { callback(false); }
  void stop() {}
};

}  // namespace quorbel
