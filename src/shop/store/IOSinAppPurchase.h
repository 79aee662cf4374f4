#pragma once

#include "device/IOSBilling.h"
#include "shop/store/AbstractInAppPurchase.h"

namespace quorbel {

// The store of iOS. A purchase is reported when its transaction is finished. Most events also finish whatever
// transactions still wait in the store's queue, so that purchases of an earlier run are reported too.
class IOSinAppPurchase : public AbstractInAppPurchase {
 public:
  void init(const IDs& ids, Callback<> ready = nullptr) override;
  bool buy(const std::string& id) override;
  bool getProducts(const IDs& ids) override;
  void restore() override;
  void stop() override { log("stop"); }

 protected:
  void build() override;
  void onTimerCompleate() override;

 private:
  using Transaction = IOSBilling::Transaction;
  using Report = IOSBilling::Report;

  static IOSBilling& service() { return IOSBilling::inst(); }
  void request();
  void transact(const std::string& id);
  void finish(const Transaction& transaction);
  void finishPending();
  void takeUpOpenPurchases();

  void onDetails(const Report& report);
  void onDetailsFailed(const Report& report);
  void onPurchased(const Report& report);
  void onCancelled(const Report& report);
  void onFailed(const Report& report);
  void onFinished(const Report& report);
  void onRestored(const Report& report);
  void onRestoreFailed(const Report& report);
  void startCashed();

  bool restoring_ = false;
};

}  // namespace quorbel
