#pragma once

#include <cstdint>
#include <string>

#include "device/SystemService.h"

namespace quorbel {

// Notifications that the device shows at a given time, whether the game runs or not. Where there is no such
// service nothing is shown.
class ReminderService : public SystemService<ReminderService> {
 public:
  struct Reminder {
    int id;
    std::int64_t time;  // seconds since 1970
    std::string title, message, action;
  };

  virtual bool isSupported() const { return false; }
  virtual void start() {}                                 // asks the player, where the system wants that
  virtual void schedule(const Reminder& /*reminder*/) {}  // in place of the one with the same id
  virtual void cancel(int /*id*/) {}
  virtual void cancelAll() {}
};

}  // namespace quorbel
