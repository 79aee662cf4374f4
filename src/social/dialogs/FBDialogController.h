#pragma once

#include "device/EventDispatcher.h"
#include "device/SocialNetwork.h"

namespace quorbel {

// The dialogs of the social network, as it calls them.
struct FBDialogEnum {
  static constexpr const char *APP_INVITE = "invite", *APP_REQUEST = "apprequests", *FEED = "feed";
};

// Shows the dialogs of the social network, one at a time: its own where the device has them, else its web
// pages. Raises "WRONG_FB" when the player has to log in first.
class FBDialogController : public EventDispatcher {
 public:
  static constexpr const char* WRONG_FB = "WRONG_FB";
  static FBDialogController& instance();

  // What the callback gets: what the dialog brought, under `parameters`; a text or an object that says why it
  // brought nothing; or null when it was closed without a word.
  void showNativeDialog(const std::string& method, const Value& parameters, Callback<const Value&> callback);

  static Value parseParms(const std::string& text);  // "a=1&to[0]=2&to[1]=3": {a: "1", to: ["2", "3"]}
  static Value parseArray(Value object, const std::string& arrayName);

 private:
  void onNativeClosed(const SocialNetwork::Answer& answer);
  void onWebClosed(const SocialNetwork::Answer& answer);

  Callback<const Value&> callback_;
};

}  // namespace quorbel
