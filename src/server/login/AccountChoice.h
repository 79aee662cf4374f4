#pragma once

#include "core/AbstractModel.h"
#include "server/login/Identity.h"

namespace quorbel {

// Two progressions are bound to one social account: the player chooses which one to keep, and the server is
// told. He isn't asked when nothing was ever won in one of them, nor when he had chosen already and the game
// ended before the server answered. The callback gets the server's reply and the chosen user-info.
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
