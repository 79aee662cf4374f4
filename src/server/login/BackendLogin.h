#pragma once

#include "core/AbstractModel.h"
#include "server/login/AccountChoice.h"
#include "server/login/Identity.h"

namespace quorbel {

// The server's side of a social login: binds the player's user to the social account. When the account
// already has another user, the player chooses between the two progressions.
class BackendLogin : public AbstractModel {
 public:
  // done: whether the player is logged in, once the popup that says so has gone. A failure is not shown here.
  BackendLogin(std::shared_ptr<Identity> identity, Callback<bool> done)
      : identity_(std::move(identity)), done_(std::move(done)) {}

  void start(bool showPopup);  // ignored while a login runs
  bool running() const { return running_; }
  // At the start of the game, too: the last run may have ended before all of it was here.
  void takeChosenProgression();

 private:
  void onReply(const Value& reply, bool showPopup);
  Value upToDate(Value userInfo) const;
  void bind(const Value& data, bool showPopup);
  void become(const Value& data, bool isAnother, const Value& chosen = {});
  void onAccountChosen(const Value& reply, const Value& selected);
  void takeAccount(const Value& data, const Value& selected);
  void showSuccessPopup();
  void onSuccessClosed();

  std::shared_ptr<Identity> identity_;
  Callback<bool> done_;
  std::shared_ptr<AccountChoice> choice_;
  bool running_ = false;
};

}  // namespace quorbel
