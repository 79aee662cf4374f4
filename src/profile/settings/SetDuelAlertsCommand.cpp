/*
 * Stores the wanted setting at once, gives the loading popup a second to arrive, then has the
 * player's data sent to the server. The answer either keeps the setting or puts it back, and only
 * then is the caller told.
 */
#include "profile/settings/SetDuelAlertsCommand.h"

#include "core/Constants.h"
#include "core/NavigationNotes.h"
#include "core/PlayerSettings.h"
#include "core/TextsEnum.h"
#include "player/UpdatePlayerInfoCommand.h"
#include "stage/Stage.h"
#include "ui/popups/FastLoadingPopup.h"
#include "ui/popups/FastPurchaseFailPopup.h"
#include "ui/popups/FastSuccessPopup.h"

namespace quorbel {

namespace {
constexpr const char* SETTING = Constants::SETTINGS_DEFI_NOTIFICATION;
constexpr double POPUP_ARRIVES = 1;  // seconds
}  // namespace

void SetDuelAlertsCommand::execute(bool wanted, Callback<> done) {
  wanted_ = wanted;
  done_ = std::move(done);
  sendNotification(FastLoadingPopup::note(TextsEnum::CHARGEMENT));
  PlayerSettings::inst().set(SETTING, wanted_);  // what the server is told
  wasSent_ = UpdatePlayerInfoCommand::wasSent();
  if (wasSent_) UpdatePlayerInfoCommand::wasSent(false);  // unless it agrees, it is told the whole profile
  // Holds the command itself, so that it lives until the answer even if its caller keeps no
  // pointer to it.
  const Callback<bool> answered{this, [self = sharedOf(this)](bool agreed) { self->onAnswer(agreed); }};
  Stage::current()->clock()->delayCall(
      {this,
       [this, answered] {
         runCommand<UpdatePlayerInfoCommand>(UpdatePlayerInfoCommand::Bag{answered, true});
       }},
      POPUP_ARRIVES);
}

void SetDuelAlertsCommand::onAnswer(bool agreed) {
  if (agreed && wasSent_) UpdatePlayerInfoCommand::wasSent(true);
  // Must come before done_, whose receiver reads the stored setting to learn the outcome.
  if (!agreed) PlayerSettings::inst().set(SETTING, !wanted_);
  done_();
  sendNotification(HidePopupNote(FastLoadingPopup::NAME));
  sendNotification(ShowPopupNote(agreed ? FastSuccessPopup::NAME : FastPurchaseFailPopup::NAME,
                                 {FastPopup::TEXT(agreed ? TextsEnum::SUCCES : TextsEnum::FAILURE)}));
}

}  // namespace quorbel
