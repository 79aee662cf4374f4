#pragma once

#include <cstdint>
#include <string>

#include "device/SystemService.h"

namespace quorbel {

// Notifications that the device shows at a given time, whether the game runs or not. On systems without this
// service none are shown.
class ReminderService : public SystemService<ReminderService> {
 public:
  struct Reminder {
    int id;
    std::int64_t time;  // seconds since 1970
    std::string title, message, action;
  };

  virtual bool isSupported() const { return false; }
  virtual void start() {}  // asks the player for permission, where the system requires it
  virtual void schedule(const Reminder& /*reminder*/) {}  // replaces a reminder with the same id
  virtual void cancel(int /*id*/) {}
  virtual void cancelAll() {}
};

}  // namespace quorbel
