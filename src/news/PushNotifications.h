#pragma once

#include <string>

#include "core/AbstractModel.h"

namespace quorbel {

struct AppActivateDeactivateNote;

// Messages that the server sends to the device. They are shown while the player is away, if he wants them.
// Their links reach the game like any other launch address.
class PushNotifications : public AbstractModel {
 public:
  static PushNotifications& instance();

  void initEngine(const std::string& serviceKey, const std::string& senderNumber);  // the first call counts
  void setUserID(const std::string& id);  // who they are for; empty: nobody
  bool enable() const { return isShown_; }

 private:
  void onActivity(const AppActivateDeactivateNote& note);
  void setEnable(bool on);

  bool isStarted_ = false, isShown_ = false;
  std::string key_, sender_;
};

}  // namespace quorbel
