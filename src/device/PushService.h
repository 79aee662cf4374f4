#pragma once

#include <string>

#include "device/SystemService.h"

namespace quorbel {

// Notifications that servers send to this device. Where there is no such service nothing arrives.
class PushService : public SystemService<PushService> {
 public:
  virtual bool isSupported() const { return false; }
  virtual void start(const std::string& /*key*/, const std::string& /*sender*/) {}
  // Tells the service who plays; "" means nobody. Returns false if the service has no profile of the player.
  virtual bool setUserID(const std::string& /*id*/) { return false; }
  virtual void display(bool /*allowed*/) {}  // whether notifications are shown that arrive from now on
  virtual void clearNotifications() {}       // removes those that are shown now
};

}  // namespace quorbel
