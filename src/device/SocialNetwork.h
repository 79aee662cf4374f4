#pragma once

#include <string>
#include <vector>

#include "device/Callback.h"
#include "device/SystemService.h"
#include "device/Value.h"

namespace quorbel {

// The social network, as far as this device supports it. Without it nobody is ever logged in, every request
// fails, and the game offers nothing that needs it. A login is a map of `uid`, `accessToken` and `user`, the
// player's profile in the network.
class SocialNetwork : public SystemService<SocialNetwork> {
 public:
  static constexpr const char* PICTURES = "graph.facebook.com/";  // the host of all profile pictures

  struct Answer {
    Value login;    // null when there is none
    Value failure;  // null, or a map that may hold `code` (401: the stored login is stale) and `message`
  };
  using OnAnswer = Callback<const Answer&>;
  using OnReply = Callback<const Value&>;

  virtual bool isSupported() const { return false; }
  virtual bool isNative() const { return false; }  // whether dialog() and sendEvent() work
  virtual void init(const std::string& appID, OnAnswer done);
  virtual Value currentLogin() const { return {}; }
  virtual void login(const std::vector<std::string>& permissions, OnAnswer done);
  virtual void logout() {}
  virtual void dialog(const std::string& method, const Value& params, OnAnswer done);
  virtual void graph(const std::string& path, const Value& params, OnReply done);
  virtual void sendEvent(const std::string& /*name*/, const Value& /*params*/, double /*sum*/) {}
  // Returns the address of a user's picture; `path` is where the network itself keeps it.
  virtual std::string pictureOf(const std::string& userID, const std::string& path) const;
};

}  // namespace quorbel
