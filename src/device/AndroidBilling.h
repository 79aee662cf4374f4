#pragma once

#include <cstdint>
#include <string>
#include <vector>

#include "device/EventDispatcher.h"
#include "device/SystemService.h"

namespace quorbel {

// The billing service of Android. It answers each request with one of the events, between two frames; the
// event's data is a Report. On systems without this service nothing can be bought.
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
    std::string itemId, title, description, price, currency;  // `price` includes the currency
  };
  struct Report {
    std::string itemId;
    std::vector<Purchase> purchases;
    std::vector<Detail> details;
    int errorId = 0;
    std::string text;  // what went wrong, after a failure
  };

  virtual bool isSupported() const { return false; }
  virtual bool isReady() const { return false; }
  virtual void start() {}
  virtual void loadDetails(const std::vector<std::string>& /*ids*/) {}
  virtual void purchase(const std::string& /*id*/) {}
  virtual void consume(const std::string& /*id*/) {}  // uses an item up, so that it can be bought again
  virtual void loadInventory() {}                     // asks for purchases that are not consumed yet
};

}  // namespace quorbel
