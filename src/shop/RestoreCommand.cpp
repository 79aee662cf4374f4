#include "shop/RestoreCommand.h"

#include "core/NavigationNotes.h"
#include "core/TextsEnum.h"
#include "server/Services.h"
#include "shop/PurchaseManager.h"
#include "ui/popups/FastLoadingPopup.h"
#include "ui/popups/FastPurchaseFailPopup.h"
#include "ui/popups/FastSuccessPopup.h"

namespace quorbel {

RestoreCommand& RestoreCommand::inst() {
  static const auto command = make<RestoreCommand>();
  return *command;
}

void RestoreCommand::build() {
  listen([this](const PurchaseRestoreNote& note) { onStore(note.status == PurchaseRestoreNote::OK); });
  listen([this](const PurchaseStatusNote& note) {
    if (!note.succeeded() && note.record["id"].text().empty()) onStore(false);
  });
}

void RestoreCommand::execute() {
  _successCount = _failCount = 0;
  _inProgress = true;
  sendNotification(FastLoadingPopup::note(TextsEnum::RESTORE_INPROGRESS));
  PurchaseManager::instance().restore();
}

void RestoreCommand::onStore(bool succeeded) {
  if (!_inProgress) return;
  count(succeeded);
  if (!Services::getInstance().hasAuthToken()) return showResult();
  const auto onSynced = [this](bool synced) {
    count(synced);
    showResult();
  };
  PurchaseManager::instance().getPurchases({this, onSynced});
}

void RestoreCommand::showResult() {
  if (!std::exchange(_inProgress, false)) return;
  sendNotification(HidePopupNote(FastLoadingPopup::NAME));
  const char* popup = _successCount ? FastSuccessPopup::NAME : FastPurchaseFailPopup::NAME;
  const char* text = !_failCount     ? TextsEnum::RESTORE_SUCCESS
                     : _successCount ? TextsEnum::RESTORE_PARTIALLY
                                     : TextsEnum::FAILURE;
  sendNotification(ShowPopupNote(popup, {FastPopup::TEXT(text)}));
}

}  // namespace quorbel
