#pragma once

#include "core/AbstractCommand.h"
#include "social/dialogs/FBDialogController.h"

namespace quorbel {

// Shows a dialog of the social network. The callback, which may be missing, gets what FBDialogController
// gives, or the text "WRONG_FB" when the player has to log in first.
class ShowNativeFBDialogCommand : public AbstractCommand {
 public:
  // `method` is an FBDialogEnum.
  void execute(const std::string& method, const Value& parameters, Callback<const Value&> callback);

  // If the result says that the player has to log in, shows the popup that offers it; if he is logged in
  // already, shows one with the text `otherwise`. Returns the popup's name, or "" for any other result.
  static std::string offerLogin(const Value& result, const char* otherwise);

 private:
  void finish(const Value& result);

  Callback<const Value&> callback_;
  EventDispatcher::Listener onWrongFB_;
};

}  // namespace quorbel
