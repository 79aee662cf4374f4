#pragma once

#include <string>

#include "core/AbstractModel.h"

namespace quorbel {

struct AppActivateDeactivateNote;

// The push messages that the server sends to the device. They are shown while the player is away from the
// game, if he wants them. A link in a message reaches the game like any other address that opens the game.
class PushNotifications : public AbstractModel {
 public:
  static PushNotifications& instance();

  // Only the first call counts.
  void initEngine(const std::string& serviceKey, const std::string& senderNumber);
  void setUserID(const std::string& id);  // whose messages this device gets; empty: nobody's
  bool enable() const { return isShown_; }

 private:
  void onActivity(const AppActivateDeactivateNote& note);
  void setEnable(bool on);

  bool isStarted_ = false, isShown_ = false;
  std::string key_, sender_;
};

}  // namespace quorbel
