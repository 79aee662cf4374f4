#pragma once

#include "device/Store.h"
#include "server/PurchaseVO.h"

namespace quorbel {

// What was asked of the store, and what it has sold without anybody knowing the product. It outlives the
// program and whatever becomes of the catalogue.
class Orders {
 public:
  static constexpr const char* STORE = "purchases/orders";  // the delivery has a note of its own there
  void ask(const PurchasePtr& item);
  PurchasePtr asked(const std::string& id) const;  // as it was offered; none: nobody has asked for it
  // Who asked for it last has made room for another person.
  bool isSomebodyElses(const std::string& id) const;

  const Value::List& unknown() const { return store_->get("unknown").list(); }  // events of the store
  bool keepUnknown(const Value& event);                                         // false: there is no room
  void forgetUnknown(const Value& event);

 private:
  std::shared_ptr<Store> store_ = Store::open(STORE);
};

}  // namespace quorbel
