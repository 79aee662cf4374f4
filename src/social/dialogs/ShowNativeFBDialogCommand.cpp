#include "social/dialogs/ShowNativeFBDialogCommand.h"

#include "core/Controller.h"
#include "core/Logger.h"
#include "core/NavigationNotes.h"
#include "server/Services.h"
#include "social/connect/FacebookConnectPopup.h"
#include "ui/popups/FastPurchaseFailPopup.h"

namespace quorbel {

// The command lives until its dialog has ended: both callbacks hold it.
void ShowNativeFBDialogCommand::execute(const std::string& method, const Value& parameters,
                                        Callback<const Value&> callback) {
  callback_ = std::move(callback);
  const auto self = sharedOf(this);
  auto& controller = FBDialogController::instance();
  onWrongFB_ = {this, [self](const Event& event) { self->finish(std::any_cast<std::string>(event.data)); }};
  controller.addEventListener(FBDialogController::WRONG_FB, onWrongFB_);
  controller.showNativeDialog(method, parameters,
                              {this, [self](const Value& result) { self->finish(result); }});
}

void ShowNativeFBDialogCommand::finish(const Value& result) {
  Logger::log("[ShowNativeFBDialogCommand]", "the dialog has ended");
  FBDialogController::instance().removeEventListener(FBDialogController::WRONG_FB,
                                                     std::exchange(onWrongFB_, nullptr));
  std::exchange(callback_, nullptr)(result);
}

std::string ShowNativeFBDialogCommand::offerLogin(const Value& result, const char* otherwise) {
  if (result.json().find(FBDialogController::WRONG_FB) == std::string::npos) return "";
  const bool loggedIn = Services::getInstance().isFBInit();
  const std::string popup = loggedIn ? FastPurchaseFailPopup::NAME : FacebookConnectPopup::NAME;
  Core::sendNotification(ShowPopupNote(popup, loggedIn ? Params{FastPopup::TEXT(otherwise)} : Params{}));
  return popup;
}

}  // namespace quorbel
