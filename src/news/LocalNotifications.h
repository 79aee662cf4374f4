#pragma once

#include <cstdint>
#include <string>

#include "core/AbstractModel.h"

namespace quorbel {

// The reminders that the device shows while the player is away: he hasn't played for a day, or his credits
// have come back. They are planned when he leaves the game and cancelled when he returns.
class LocalNotifications : public AbstractModel {
 public:
  static constexpr const char *YOU_HAVENT_BEEN_FOR_A_LONG_TIME = "youHaventBeenForALongTime",
                              *YOU_HAVE_FULL_ENERGY = "youHaveFullEnergy";
  static LocalNotifications& instance();

  void fireNotification(const std::string& type, std::int64_t msSince1970);  // plans it for that time
  void cancel(const std::string& type);
  void cancelAll();

 protected:
  void build() override;
};

}  // namespace quorbel
