#pragma once

#include <string>
#include <vector>

#include "device/Callback.h"
#include "device/SystemService.h"
#include "device/Value.h"

namespace quorbel {

// The social network's own kit on this device. Where there is none, nobody is ever logged in, every request
// fails, and nothing that needs it is offered. A login is a map of `uid`, `accessToken` and `user`, the
// network's profile fields.
class SocialNetwork : public SystemService<SocialNetwork> {
 public:
  static constexpr const char* PICTURES = "graph.facebook.com/";  // where all its pictures come from

  struct Answer {
    Value login;    // null when there is none
    Value failure;  // null, or a map that may hold `code` (401: the stored login is stale) and `message`
  };
  using OnAnswer = Callback<const Answer&>;
  using OnReply = Callback<const Value&>;

  virtual bool isSupported() const { return false; }
  virtual bool isNative() const { return false; }  // its own dialogs and app events
  virtual void init(const std::string& appID, OnAnswer done);
  virtual Value currentLogin() const { return {}; }
  virtual void login(const std::vector<std::string>& permissions, OnAnswer done);
  virtual void logout() {}
  virtual void dialog(const std::string& method, const Value& params, OnAnswer done);
  virtual void graph(const std::string& path, const Value& params, OnReply done);
  virtual void sendEvent(const std::string& /*name*/, const Value& /*params*/, double /*sum*/) {}
  // The address of somebody's picture, which the network itself keeps at `path`.
  virtual std::string pictureOf(const std::string& userID, const std::string& path) const;
};

}  // namespace quorbel
