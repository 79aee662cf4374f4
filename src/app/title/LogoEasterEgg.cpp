#include "app/title/LogoEasterEgg.h"

#include "core/NavigationNotes.h"
#include "core/SOEnum.h"
#include "core/TextsEnum.h"
#include "shop/PurchaseManager.h"
#include "tutorial/Tutorial.h"
#include "ui/popups/BottomPopup.h"

namespace quorbel {

namespace {
constexpr int TAPS = 10, WITHIN = 10000, GIFT = 10;  // ms, credits
}

void LogoEasterEgg::build() {
  taps_ = make<TapsCounterEasterEgg>(WITHIN, TAPS, Callback<>{this, &LogoEasterEgg::give},
                                     SOEnum::LOGO_EASTER_EGG_SO_NAME);
  if (!taps_->isComplete()) taps_->init(title_);
}

void LogoEasterEgg::refresh() { taps_->isActive(Tutorial::conditions().canActivateLogoEasterEgg()); }

void LogoEasterEgg::give() {
  taps_->dispose();
  Core::sendNotification(ShowPopupNote(
      BottomPopup::NAME,
      {BottomPopup::TEXT(TextsEnum::LOGO_EASTER_EGG), BottomPopup::COOL_DOWN(2), BottomPopup::STAYS(2100)}));
  PurchaseManager::instance().addLocal(PurchaseVO::getFromObject(
      Value::Map{{"group", BonusEnum::BGcredits}, {"bonusType", BonusEnum::BTcredits}, {"count", GIFT}}));
}

}  // namespace quorbel
