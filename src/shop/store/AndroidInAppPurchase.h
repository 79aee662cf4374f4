#pragma once

#include "device/AndroidBilling.h"
#include "shop/store/AbstractInAppPurchase.h"

namespace quorbel {

// The store of Android. Everything but the non-consumable products is consumed as soon as it is paid for, so
// that it can be bought again, and reported when that is done. What an earlier run didn't bring to its end is
// taken up as soon as the service tells what the player owns.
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
  std::string ended(const std::string& how, const Report& report);  // in words
  void deliver(const std::string& id);                              // what was paid for
  void reportAll(const std::string& id);
  void takeUpOpenPurchases();

  std::string APP_NAME;  // which the service appends to each title
  bool isSupported = false;
  bool restoring_ = false;
  IDs _nonConsumableIDs;
  IDs consuming_;  // asked for in this run, not answered yet
  std::vector<AndroidBilling::Purchase> _purchases;
};

}  // namespace quorbel
