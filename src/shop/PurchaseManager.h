#pragma once

#include "core/AbstractModel.h"
#include "credits/ExtensionEnergyController.h"
#include "device/Store.h"
#include "server/BonusEnum.h"
#include "server/PurchaseVO.h"

namespace quorbel {

// The bonuses that the player holds, and the catalogue. There is nothing to buy yet: the catalogue is empty,
// but gifts are kept, take effect and can be used up.
class PurchaseManager : public AbstractModel {
 public:
  static constexpr const char* APPLY_PURCHASE = "APPLY_PURCHASE";  // something took effect: a PurchasePtr
  static PurchaseManager& instance();
  PurchaseManager();

  void addLocal(const PurchasePtr& vo);  // a gift
  void add(const PurchasePtr& vo) { addLocal(vo); }
  void apply(const PurchasePtr& vo) { dispatchEvent(APPLY_PURCHASE, vo); }
  void spend(int bonusType, int value = 1);

  int getBonuseValue(int bonusType) const;
  int chooseThemeValue() const { return getBonuseValue(BonusEnum::BTthemeChoose); }
  int playAfterChampion() const { return getBonuseValue(BonusEnum::BTplayAfterChampion); }
  ExtensionEnergyController& extensionEnergy() const { return *extensionEnergy_; }
  int permanentEnergyExtension() const { return getBonuseValue(BonusEnum::BTpermExtension); }  // in credits
  int temporaryEnergyExtension() const { return getBonuseValue(BonusEnum::BTtempExtension); }
  void setPermExtensionValue(int value) { set(BonusEnum::BTpermExtension, value); }
  void setTempExtensionValue(int value) { set(BonusEnum::BTtempExtension, value); }
  bool isPayingUser() const { return false; }

  void checkForSosJetons();  // offers the ones held to the duel that starts
  void spendSosJetons() { set(BonusEnum::BTsosJeton, 0); }

  // The catalogue: none when it has no such item.
  PurchasePtr getPurchaseByID(const std::string&) const { return nullptr; }
  PurchasePtr getPurchaseByType(int /*bonusType*/, int /*group*/ = -1) const { return nullptr; }
  PurchasePtr getCreditsByValue(int /*needCredits*/) const { return nullptr; }
  PurchasePtr getCreditsWithMinCount() const { return nullptr; }
  PurchasePtr getDefaultOfferVo() const { return nullptr; }
  void updateshop(Callback<> refreshed = nullptr) { refreshed(); }

  void setForceBonuses(const Value& purchases);  // as the server counts them
  void getPurchases() {}                         // with no server, nothing has to be compared
  void startSyncRequest() {}
  void reinit();

 protected:
  void build() override;

 private:
  void set(int bonusType, int value);

  std::shared_ptr<Store> held_;  // amounts by kind of bonus
  std::shared_ptr<ExtensionEnergyController> extensionEnergy_;
};

}  // namespace quorbel
