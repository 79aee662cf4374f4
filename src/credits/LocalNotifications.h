#pragma once

#include <cstdint>
#include <string>

#include "device/EventDispatcher.h"

namespace quorbel {

// Reminders that the device shows while the game is closed. This system has none.
class LocalNotifications : public EventDispatcher {
 public:
  static constexpr const char *YOU_HAVENT_BEEN_FOR_A_LONG_TIME = "youHaventBeenForALongTime",
                              *YOU_HAVE_FULL_ENERGY = "youHaveFullEnergy";
  static LocalNotifications& instance() {
    static const auto notifications = make<LocalNotifications>();
    return *notifications;
  }
  void fireNotification(const std::string& /*type*/, std::int64_t /*msSince1970*/) {}
  void cancel(const std::string& /*type*/) {}
  void cancelAll() {}
};

}  // namespace quorbel
