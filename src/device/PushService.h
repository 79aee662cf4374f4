#pragma once

#include <string>

#include "device/SystemService.h"

namespace quorbel {

// Notifications that servers send to this device. Where there is no such service nothing arrives.
class PushService : public SystemService<PushService> {
 public:
  virtual bool isSupported() const { return false; }
  virtual void start(const std::string& /*key*/, const std::string& /*sender*/) {}
  // "": nobody. False: there is no profile.
  virtual bool setUserID(const std::string& /*id*/) { return false; }
  virtual void display(bool /*allowed*/) {}  // of notifications that arrive from now on
  virtual void clearNotifications() {}       // those shown now
};

}  // namespace quorbel
