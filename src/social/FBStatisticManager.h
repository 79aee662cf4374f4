#pragma once

#include <string>

#include "device/EventDispatcher.h"

namespace quorbel {

// Tells the social network about a few moments of the game, on devices that have its sharing service. This
// system has none.
class FBStatisticManager : public EventDispatcher {
 public:
  static constexpr const char *REGISTRATION_METHOD_FACEBOOK = "Facebook",
                              *REGISTRATION_METHOD_LOCAL = "Local";
  static FBStatisticManager& getIntstance() {
    static const auto manager = make<FBStatisticManager>();
    return *manager;
  }
  void sendRegistrationCompleted(const std::string& /*method*/) {}
  void sendTutorialCompleted() {}
  void sendLevelCompleted(int /*levelIndex*/) {}
  void sendCreditRecieved() {}
  void sendCreditAsked() {}
  void sendPurchase(const std::string& /*contentID*/, const std::string& /*price*/) {}
};

}  // namespace quorbel
