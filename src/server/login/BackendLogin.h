#pragma once

#include "core/AbstractModel.h"
#include "server/login/AccountChoice.h"
#include "server/login/Identity.h"

namespace quorbel {

// One login at the server of whoever has logged in at the social network. It binds the player's user to that
// account. When the account already has another user, the player chooses between the two progressions. Drop
// it when he logs out or somebody else logs in: answers that come later concern nobody.
class BackendLogin : public AbstractModel {
 public:
  // done: whether the player is logged in, once the popup that says so has gone. A failure is not shown here.
  BackendLogin(std::shared_ptr<Identity> identity, bool showPopup, Callback<bool> done)
      : identity_(std::move(identity)), showPopup_(showPopup), done_(std::move(done)) {}

  void start();

 private:
  void onReply(const Value& reply);
  Value upToDate(Value userInfo) const;
  void bind(const Value& data);
  void onAccountChosen(const Value& reply, const Value& selected);
  void takeAccount(const Value& data, const Value& selected);
  void showSuccessPopup();
  void onSuccessClosed();

  const std::string account_ = Identity::socialID();
  std::shared_ptr<Identity> identity_;
  bool showPopup_;
  Callback<bool> done_;
  std::shared_ptr<AccountChoice> choice_;
};

}  // namespace quorbel
