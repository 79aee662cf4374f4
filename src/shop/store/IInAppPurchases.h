#pragma once

#include <string>
#include <vector>

#include "device/EventDispatcher.h"

namespace quorbel {

// What every store reports. The data of each event is a Value.
struct InAppEvents {
  // A purchase or a restore has failed: {message, id} with the product's id if it is known, or only a text.
  static constexpr const char* ERROR = "error";
  static constexpr const char* PRODUCTS_ERROR = "PRODUCTS_ERROR_EVENT";  // {message}
  // {products: [{id, name, description, pricing, currency}]}
  static constexpr const char* PRODUCTS_INFO_SUCCESS_EVENT = "PRODUCTS_SUCCESS_EVENT";
  // {id, receipt, parsedReceipt, number}
  static constexpr const char* PURCHASE_SUCCESS_EVENT = "PURCHASE_SUCCESS_EVENT";
  // {products: [id]}
  static constexpr const char* PURCHASES_RESTORE_SUCCESS_EVENT = "PURCHASES_LIST_SUCCESS_EVENT";
};

// What every store of a system can do. It answers each request by an event, and may report a purchase at any
// time: late, in the next run, or twice.
class IInAppPurchases : public EventDispatcher {
 public:
  using IDs = std::vector<std::string>;
  virtual void init(const IDs& ids, Callback<> ready = nullptr) = 0;
  virtual bool buy(const std::string& id) = 0;   // returns whether the store was asked
  virtual bool getProducts(const IDs& ids) = 0;  // returns whether the store was asked
  virtual void restore() = 0;
  virtual void settle(const std::string& number) = 0;  // forgets a purchase, which has taken effect
  virtual void stop() = 0;
};

}  // namespace quorbel
