#pragma once

#include "device/EventDispatcher.h"
#include "device/SocialNetwork.h"

namespace quorbel {

// The dialogs of the social network, by the names that the network gives them.
struct FBDialogEnum {
  static constexpr const char *APP_INVITE = "invite", *APP_REQUEST = "apprequests", *FEED = "feed";
};

// Shows the dialogs of the social network, one at a time. Where the device has no such dialogs it shows the
// network's web pages. Raises "WRONG_FB" when the player has to log in first.
class FBDialogController : public EventDispatcher {
 public:
  static constexpr const char* WRONG_FB = "WRONG_FB";
  static FBDialogController& instance();

  // When the dialog has ended, the callback gets its result under `parameters`; or a text or an object with
  // the reason why there is none; or null if the dialog was closed without a reason.
  void showNativeDialog(const std::string& method, const Value& parameters, Callback<const Value&> callback);

  static Value parseParms(const std::string& text);  // "a=1&to[0]=2&to[1]=3": {a: "1", to: ["2", "3"]}
  static Value parseArray(Value object, const std::string& arrayName);

 private:
  void onNativeClosed(const SocialNetwork::Answer& answer);
  void onWebClosed(const SocialNetwork::Answer& answer);

  Callback<const Value&> callback_;
};

}  // namespace quorbel
