#pragma once

#include "device/SocialNetwork.h"

namespace quorbel {

// A social network of made-up people, to try what the game does with a real one: nobody hears of anything.
// Its dialogs are pages over the game.
class DevelopmentNetwork : public SocialNetwork {
 public:
  // How it is from now on: "friends", "strange" (some of them have names that no screen expects), "alone",
  // "fails" (nothing can be reached) or "none" (a system without a social network). False: no such word.
  static bool plan(const std::string& word);
  static void unlessPlanned(const std::string& word);
  // Who logs in, instead of "alex": "camille", "hugo" ... False: there is nobody by that name.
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
