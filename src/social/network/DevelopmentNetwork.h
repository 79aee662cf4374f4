#pragma once

#include "device/SocialNetwork.h"

namespace quorbel {

// A pretended social network of made-up people, to try the game with. It sends nothing to anybody. Its
// dialogs are pages over the game.
class DevelopmentNetwork : public SocialNetwork {
 public:
  // Sets how the network behaves from now on: "friends" (the player has some), "strange" (some of them have
  // names that no screen expects), "alone" (he has none), "fails" (the network can't be reached) or "none"
  // (the device has no social network). Returns false for any other word.
  static bool plan(const std::string& word);
  static void unlessPlanned(const std::string& word);  // the same, unless plan() has been called before
  // Sets who logs in, instead of "alex": "camille", "hugo" ... Returns false if there is nobody by that name.
  static bool logInAs(const std::string& id);

  bool isSupported() const override { return true; }
  bool isNative() const override { return true; }
  void init(const std::string& appID, OnAnswer done) override;
  Value currentLogin() const override;
  void login(const std::vector<std::string>& permissions, OnAnswer done) override;
  void logout() override;
  void dialog(const std::string& method, const Value& params, OnAnswer done) override;
  void graph(const std::string& path, const Value& params, OnReply done) override;
  void sendEvent(const std::string& name, const Value& params, double sum) override;
  std::string pictureOf(const std::string& userID, const std::string& path) const override;
};

}  // namespace quorbel
