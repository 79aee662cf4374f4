#include "shop/PurchaseManager.h"

#include <algorithm>

#include "core/SOEnum.h"
#include "credits/EnergyManager.h"
#include "notes/EnergyNotes.h"
#include "notes/ShopNotes.h"

namespace quorbel {

PurchaseManager& PurchaseManager::instance() {
  static const auto manager = make<PurchaseManager>();
  return *manager;
}

PurchaseManager::PurchaseManager()
    : held_(Store::open(std::string(SOEnum::PURCHASES_SO_NAME) + SOEnum::BONUS_REP_LOCAL_SO_NAME)) {}

void PurchaseManager::build() { extensionEnergy_ = make<ExtensionEnergyController>(*this); }

int PurchaseManager::getBonuseValue(int bonusType) const {
  return int(held_->get(std::to_string(bonusType)).integer());
}

void PurchaseManager::set(int bonusType, int value) {
  held_->save(Value::Map{{std::to_string(bonusType), std::max(value, 0)}});
}

void PurchaseManager::addLocal(const PurchasePtr& vo) {
  const int held = getBonuseValue(vo->bonusType);
  const bool larger = vo->bonusType == BonusEnum::BTtempExtension;
  set(vo->bonusType, !BonusEnum::isExtension(vo->bonusType) ? held + vo->count
                     : larger                               ? std::max(held, vo->count)
                                                            : vo->count);
  if (vo->bonusType == BonusEnum::BTsosJeton) {
    sendNotification(AddBoughtTokensNote(vo->count));
  } else if (BonusEnum::isExtension(vo->bonusType)) {
    larger ? extensionEnergy_->activateTemporary() : extensionEnergy_->actiatePermanent();
    EnergyManager::instance().setEnergyToMax();
  } else {
    apply(vo);
  }
}

void PurchaseManager::spend(int bonusType, int value) { set(bonusType, getBonuseValue(bonusType) - value); }

void PurchaseManager::checkForSosJetons() {
  const int held = getBonuseValue(BonusEnum::BTsosJeton);
  if (held > 0) sendNotification(AddBoughtTokensNote(held));
}

void PurchaseManager::setForceBonuses(const Value& purchases) {
  for (const char* key : {"credits", "theme_choose", "play_after_the_champion"})
    if (purchases.has(key)) set(BonusEnum::getBonusTypeInt(key), int(purchases[key].integer()));
  extensionEnergy_->update(purchases, true);
  EnergyManager::instance().setPaidEnergy(getBonuseValue(BonusEnum::BTcredits));
  sendNotification(UpdateTotalEnergyValueNote());
}

void PurchaseManager::reinit() {
  held_->clear();
  extensionEnergy_->reinit();
}

}  // namespace quorbel
