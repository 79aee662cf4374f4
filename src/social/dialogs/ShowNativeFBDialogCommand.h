#pragma once

#include "core/AbstractCommand.h"
#include "social/dialogs/FBDialogController.h"

namespace quorbel {

// Shows a dialog of the social network. The callback, which may be missing, gets one result: that of the
// controller, or "WRONG_FB" when the player has to log in first.
class ShowNativeFBDialogCommand : public AbstractCommand {
 public:
  // `method` is an FBDialogEnum.
  void execute(const std::string& method, const Value& parameters, Callback<const Value&> callback);

  // For a result that asks for a login: opens the popup that offers it or, to who is logged in, one that says
  // `otherwise`. Answers the popup's name; empty when the result is another.
  static std::string offerLogin(const Value& result, const char* otherwise);

 private:
  void finish(const Value& result);

  Callback<const Value&> callback_;
  EventDispatcher::Listener onWrongFB_;
};

}  // namespace quorbel
