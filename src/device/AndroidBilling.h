#pragma once

#include <cstdint>
#include <string>
#include <vector>

#include "device/EventDispatcher.h"
#include "device/SystemService.h"

namespace quorbel {

// The billing service of Android. Each call is answered by one of the events, between two frames; their data
// is a Report. Where there is no such service nothing can be bought.
class AndroidBilling : public EventDispatcher, public SystemService<AndroidBilling> {
 public:
  static constexpr const char *READY = "ready", *NOT_SUPPORTED = "notSupported",
                              *DETAILS_LOADED = "detailsLoaded", *DETAILS_FAILED = "detailsFailed",
                              *PURCHASE_SUCCEEDED = "purchaseSucceeded", *PURCHASE_FAILED = "purchaseFailed",
                              *CONSUME_SUCCEEDED = "consumeSucceeded", *CONSUME_FAILED = "consumeFailed",
                              *INVENTORY_LOADED = "inventoryLoaded", *INVENTORY_FAILED = "inventoryFailed";
  struct Purchase {
    std::string itemId, orderId;
    std::int64_t time = 0;  // milliseconds since 1970
  };
  struct Detail {
    std::string itemId, title, description, price, currency;  // the price as it is written, with its currency
  };
  struct Report {
    std::string itemId;
    std::vector<Purchase> purchases;
    std::vector<Detail> details;
    int errorId = 0;
    std::string text;  // of a failure
  };

  virtual bool isSupported() const { return false; }
  virtual bool isReady() const { return false; }
  virtual void start() {}
  virtual void loadDetails(const std::vector<std::string>& /*ids*/) {}
  virtual void purchase(const std::string& /*id*/) {}
  virtual void consume(const std::string& /*id*/) {}  // only then can it be bought again
  virtual void loadInventory() {}                     // what is owned and not consumed
};

}  // namespace quorbel
