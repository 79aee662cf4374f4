#pragma once

#include "core/AbstractCommand.h"
#include "device/SocialNetwork.h"

namespace quorbel {

// The dialogs of the social network, as it calls them.
struct FBDialogEnum {
  static constexpr const char *APP_INVITE = "invite", *APP_REQUEST = "apprequests", *FEED = "feed";
};

// Shows a dialog of the social network: its own where the device has one, else its web page. The callback
// gets one result: what the dialog brought, a failure, or that the player has to log in first.
class ShowNativeFBDialogCommand : public AbstractCommand {
 public:
  struct Bag {
    std::string method;  // an FBDialogEnum
    Value parameters;
    Callback<const Value&> callback;
  };
  void execute(std::any data) override;
  static bool needsLogin(const Value& result);

 private:
  static void finish(const Bag& bag, const SocialNetwork::Answer& answer);
};

}  // namespace quorbel
