#pragma once

#include "core/AbstractModel.h"
#include "server/login/Identity.h"

namespace quorbel {

// Lets the player choose which progression to keep when two belong to his account of the social network, and
// tells the server. The player isn't asked if nothing was ever won in one of them, or if he had chosen
// already when the game ended before the server's answer. The callback gets the server's reply and the chosen
// user-info, which is the server's record of a user.
class AccountChoice : public AbstractModel {
 public:
  using OnChosen = Callback<const Value&, const Value&>;
  AccountChoice(Value userInfo1, Value userInfo2, std::shared_ptr<Identity> identity, OnChosen done)
      : userInfo1_(std::move(userInfo1)),
        userInfo2_(std::move(userInfo2)),
        identity_(std::move(identity)),
        done_(std::move(done)) {}

  void start();

 private:
  void onTextures(double progress);
  void onSelected(const Value& selected, const Value& rejected);

  Value userInfo1_, userInfo2_;
  std::shared_ptr<Identity> identity_;
  OnChosen done_;
};

}  // namespace quorbel
