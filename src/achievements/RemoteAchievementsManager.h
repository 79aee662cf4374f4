#pragma once

#include "device/EventDispatcher.h"

namespace quorbel {

// The phone's game service, where the badges are shown too. This system has none.
class RemoteAchievementsManager : public EventDispatcher {
 public:
  static constexpr int CANCELLED = 0, COMPLETE = 1, SIGNED_OUT = 2;
  static RemoteAchievementsManager& getInstance() {
    static const auto manager = make<RemoteAchievementsManager>();
    return *manager;
  }
  void init() {}
  void signIn(Callback<int> callback) { callback(COMPLETE); }
};

}  // namespace quorbel
