#pragma once

#include <cstdint>
#include <memory>
#include <string>

namespace quorbel {

// Notifications that the device shows at a given time, whether the game runs or not. Where there is no such
// service nothing is shown.
class ReminderService {
 public:
  struct Reminder {
    int id;
    std::int64_t time;  // seconds since 1970
    std::string title, message, action;
  };
  static ReminderService& inst();
  static void use(std::unique_ptr<ReminderService> service);  // at start-up, of this system or of a test
  virtual ~ReminderService() = default;

  virtual bool isSupported() const { return false; }
  virtual void start() {}                                 // asks the player, where the system wants that
  virtual void schedule(const Reminder& /*reminder*/) {}  // in place of the one with the same id
  virtual void cancel(int /*id*/) {}
  virtual void cancelAll() {}
};

}  // namespace quorbel
