/*
 * Carries one use of a bonus from the tap to the closed popup. execute() keeps the bonus in vo_,
 * which turns away further taps, and opens the popup for buying or for celebrating. The listener
 * set up in build() ends the use when a note names that popup.
 */
#include "shop/bonus/ApplyBonusCommand.h"

#include "core/NavigationNotes.h"
#include "notes/BadgeNotes.h"
#include "notes/DuelNotes.h"
#include "shop/PurchaseManager.h"
#include "shop/bonus/BonusActivatePopup.h"
#include "shop/buy/ShopBuyPopup.h"

namespace quorbel {

using Status = ApplyDefiBonusStatusNote;

ApplyBonusCommand& ApplyBonusCommand::inst() {
  static const auto command = make<ApplyBonusCommand>();
  return *command;
}

void ApplyBonusCommand::execute(const PurchasePtr& vo, int count) {
  if (vo_ || !vo) return;
  vo_ = vo;
  sendNotification(Status(Status::START));
  if (count <= 0) {
    // Has to come before the popup is requested: the request reads popup_, and the listener
    // compares against it.
    waitFor(ShopBuyPopup::NAME, Status::BUY_COMPLETE);
    return sendNotification(ShowPopupNote(popup_, {ShopBuyPopup::PURCHASE(vo)}));
  }
  PurchaseManager::instance().spend(vo->bonusType);
  waitFor(BonusActivatePopup::NAME, Status::ACTIVATE_COMPLETE);
  sendNotification(ShowPopupNote(popup_, {BonusActivatePopup::VO(vo)}));
  sendNotification(CountForBadgesNote({AchOppEnum::CM_BONUS_APPLIED}));
}

void ApplyBonusCommand::waitFor(const std::string& popup, int status) {
  popup_ = popup;
  status_ = status;
}

void ApplyBonusCommand::build() {
  listen([this](const UpdateCurrentScreenTagNote& note) {
    if (!vo_ || note.popupName != popup_) return;
    // Emptied before the note goes out, so whoever hears it can start the next use. Only an
    // activation passes the bonus on; after the shop popup the note carries null, whether or not
    // anything was bought.
    const auto used = std::exchange(vo_, nullptr);
    sendNotification(Status(status_, status_ == Status::ACTIVATE_COMPLETE ? used : nullptr));
  });
}

}  // namespace quorbel
