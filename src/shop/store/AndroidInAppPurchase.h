#pragma once

#include "device/AndroidBilling.h"
#include "shop/store/AbstractInAppPurchase.h"

namespace quorbel {

// The store of Android. A product that was paid for is consumed at once, so that it can be bought again, and
// then reported; non-consumable ones are only reported. Purchases that an earlier run has left unfinished are
// finished as soon as the billing service has told what the player owns.
class AndroidInAppPurchase : public AbstractInAppPurchase {
 public:
  explicit AndroidInAppPurchase(std::string appName) : APP_NAME(std::move(appName)) {}

  void init(const IDs& ids, Callback<> ready = nullptr) override;
  bool buy(const std::string& id) override;
  bool getProducts(const IDs& ids) override;
  void restore() override;
  void setNonConsumable(const IDs& ids) override { _nonConsumableIDs = ids; }

 protected:
  void build() override;

 private:
  using Report = AndroidBilling::Report;

  static AndroidBilling& service() { return AndroidBilling::inst(); }
  bool isReady() const { return isSupported && service().isReady(); }
  bool isConsumable(const std::string& id) const;
  bool refuse();

  void onReady();
  void onNotSupported();
  void onDetails(const Report& report);
  void onDetailsFailed(const Report& report);
  void onPurchased(const Report& report);
  void onPurchaseFailed(const Report& report);
  void onConsumed(const Report& report);
  void onInventory(const Report& report);
  void onConsumeFailed(const Report& report);
  void onInventoryFailed(const Report& report);
  std::string ended(const std::string& how, const Report& report);  // returns the error in words, for the log
  void onOwned(const std::string& id);
  bool pay(const AndroidBilling::Purchase& owned);  // records it, see OpenPurchases::pay()
  void take(const std::string& id, bool isKept);  // delivers a paid product if the disk has taken its record
  void deliver(const std::string& id);            // consumes or reports a paid product
  void reportAll(const std::string& id);
  void takeUpOpenPurchases();  // finishes what an earlier run has left

  std::string APP_NAME;  // the service appends it to the title of each product
  bool isSupported = false;
  bool restoring_ = false;
  IDs _nonConsumableIDs;
  IDs consuming_;  // products whose consumption the service hasn't confirmed yet
  std::vector<AndroidBilling::Purchase> _purchases;  // what the service holds for the player
};

}  // namespace quorbel
