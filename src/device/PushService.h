#pragma once

#include <memory>
#include <string>

namespace quorbel {

// Notifications that servers send to this device. Where there is no such service nothing arrives.
class PushService {
 public:
  static PushService& inst();
  static void use(std::unique_ptr<PushService> service);  // at start-up, of this system or of a test
  virtual ~PushService() = default;

  virtual void start(const std::string& /*key*/, const std::string& /*sender*/) {}
  virtual bool setUserID(const std::string& /*id*/) {
    return false;
  }                                          // "": nobody; false: there is no profile
  virtual void display(bool /*allowed*/) {}  // of notifications that arrive from now on
  virtual void clearNotifications() {}       // those shown now
};

}  // namespace quorbel
