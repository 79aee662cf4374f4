#include "social/dialogs/FBDialogController.h"

#include "core/Platform.h"
#include "device/Split.h"
#include "server/Services.h"

namespace quorbel {

FBDialogController& FBDialogController::instance() {
  static const auto controller = make<FBDialogController>();
  return *controller;
}

void FBDialogController::showNativeDialog(const std::string& method, const Value& parameters,
                                          Callback<const Value&> callback) {
  callback_ = std::move(callback);
  auto& services = Services::getInstance();
  if (!services.isFBInit()) return dispatchEvent(WRONG_FB, services.getErrorMessage(method));
  auto& network = SocialNetwork::inst();
  if (!network.isNative())
    return services.fbDialog(method, parameters, {this, &FBDialogController::onWebClosed});
  Value sent = parameters;
  if (method == FBDialogEnum::FEED) sent.set("title", Platform::isIOS() ? Value("") : parameters["name"]);
  network.dialog(method, sent, {this, &FBDialogController::onNativeClosed});
}

void FBDialogController::onNativeClosed(const SocialNetwork::Answer& answer) {
  const auto callback = std::exchange(callback_, nullptr);
  callback(answer.login.isNull() ? answer.failure : Value(Value::Map{{"parameters", answer.login}}));
}

// A web page that was closed without a word counts as one that asked for a login.
void FBDialogController::onWebClosed(const SocialNetwork::Answer& answer) {
  Value result = answer.login.isNull() ? answer.failure : answer.login;
  if (result.isNull()) return dispatchEvent(WRONG_FB, Services::getInstance().getErrorMessage(WRONG_FB));
  if (result["params"].isText()) result.set("parameters", parseParms(result["params"].text()));
  std::exchange(callback_, nullptr)(result);
}

Value FBDialogController::parseParms(const std::string& text) {
  Value result = Value::Map{};
  for (const auto& pair : split(text, "&"))
    if (const auto parts = split(pair, "="); parts.size() > 1) result.set(parts[0], parts[1]);
  return parseArray(std::move(result), "to");
}

Value FBDialogController::parseArray(Value object, const std::string& arrayName) {
  const std::string brackets[] = {arrayName + "[", arrayName + "%5B"};
  if (!object.has(brackets[0] + "0]") && !object.has(brackets[1] + "0%5D")) return object;
  Value::Map others;
  Value::List gathered;
  for (const auto& [key, value] : object.map()) {
    if (key.starts_with(brackets[0]) || key.starts_with(brackets[1]))
      gathered.push_back(value);
    else
      others[key] = value;
  }
  others[arrayName] = gathered;
  return others;
}

}  // namespace quorbel
