#pragma once

#include <cstdint>
#include <string>
#include <vector>

#include "device/EventDispatcher.h"
#include "device/SystemService.h"

namespace quorbel {

// The payment queue of iOS. A transaction stays in the queue, even when the game is started again, until
// finish() removes it. The queue answers with events, between two frames; the event's data is a Report. On
// systems without this service nothing can be bought.
class IOSBilling : public EventDispatcher, public SystemService<IOSBilling> {
 public:
  static constexpr const char *DETAILS_SUCCEEDED = "detailsSucceeded", *DETAILS_FAILED = "detailsFailed",
                              *PURCHASE_SUCCEEDED = "purchaseSucceeded",
                              *PURCHASE_CANCELLED = "purchaseCancelled", *PURCHASE_FAILED = "purchaseFailed",
                              *TRANSACTION_FINISHED = "transactionFinished",
                              *RESTORE_SUCCEEDED = "restoreSucceeded",
                              *RESTORE_COMPLETED = "restoreCompleted", *RESTORE_FAILED = "restoreFailed";
  struct Product {
    std::string identifier, title, description;
    double price = 0;
    std::string priceLocale;  // such as "fr_FR@currency=EUR"
  };
  struct Transaction {
    enum State { PURCHASING, PURCHASED, FAILED, RESTORED };
    std::string identifier, productIdentifier;
    State state = PURCHASED;
    std::int64_t date = 0;  // milliseconds since 1970
    std::string error;
    std::string originalIdentifier;  // if this transaction restores a purchase: the id of that purchase
    std::int64_t originalDate = 0;
  };
  struct Report {
    std::vector<Transaction> transactions;
    std::vector<Product> products;
    std::string error;
  };

  virtual bool isSupported() const { return false; }
  virtual bool canMakePayments() const { return false; }  // false if purchases are forbidden on this device
  virtual void loadDetails(const std::vector<std::string>& /*ids*/) {}
  virtual void purchase(const std::string& /*id*/, int /*quantity*/) {}  // may throw
  virtual void finish(const std::string& /*transaction*/) {}             // may throw
  virtual std::vector<Transaction> pending() const { return {}; }
  virtual void restore() {}
};

}  // namespace quorbel
