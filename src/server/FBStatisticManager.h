#pragma once

#include <string>

#include "device/Value.h"

namespace quorbel {

// Tells the social network about a few moments of the game, on devices that have its sharing service.
class FBStatisticManager {
 public:
  static constexpr const char *REGISTRATION_METHOD_FACEBOOK = "Facebook",
                              *REGISTRATION_METHOD_LOCAL = "Local",
                              *ASKED_CREDITS_TO_FRIEND = "AskedCreditsToFriend",
                              *RECEIVED_CREDITS_FROM_FRIEND = "ReceivedCreditsFromFriend";
  static FBStatisticManager& getIntstance();

  void sendRegistrationCompleted(const std::string& method);  // one of the two above
  void sendTutorialCompleted();
  void sendLevelCompleted(int levelIndex);
  void sendCreditRecieved();
  void sendCreditAsked();
  void sendPurchase(const std::string& contentID, const std::string& price);  // "0.99 €", "1 EUR", "0.99EUR"

 private:
  FBStatisticManager() = default;
  void send(const std::string& name, const Value& parameters = {}, double sum = 0);
};

}  // namespace quorbel
