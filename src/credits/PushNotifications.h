#pragma once

#include <string>

#include "device/EventDispatcher.h"

namespace quorbel {

// Messages that the server sends to the device. This system takes none.
class PushNotifications : public EventDispatcher {
 public:
  static PushNotifications& instance() {
    static const auto notifications = make<PushNotifications>();
    return *notifications;
  }
  void initEngine(const std::string& /*serviceKey*/, const std::string& /*senderNumber*/) {}
  void setUserID(const std::string& /*id*/) {}  // who they are for; empty: nobody
};

}  // namespace quorbel
