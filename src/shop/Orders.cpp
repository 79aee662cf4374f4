#include "shop/Orders.h"

#include "device/contains.h"
#include "server/Services.h"
#include "server/login/PersonalRecords.h"

namespace quorbel {

void Orders::ask(const PurchasePtr& item) {
  Value asked = store_->get("asked");
  asked.set(item->id, item->toObject());
  Value buyers = store_->get("buyers");
  buyers.set(item->id, Services::getInstance().userID());
  store_->save(Value::Map{{"asked", asked}, {"buyers", buyers}});
}

bool Orders::isSomebodyElses(const std::string& id) const {
  const Value& buyer = store_->get("buyers")[id];
  return !buyer.isNull() && PersonalRecords::hasKept(buyer.text());
}

PurchasePtr Orders::asked(const std::string& id) const {
  const Value& item = store_->get("asked")[id];
  return item.isMap() ? PurchaseVO::getFromObject(item) : nullptr;
}

bool Orders::keepUnknown(const Value& event) {
  Value::List events = unknown();
  if (!contains(events, event)) events.push_back(event);
  return store_->save(Value::Map{{"unknown", events}});
}

void Orders::forgetUnknown(const Value& event) {
  Value::List events = unknown();
  if (std::erase(events, event) > 0) store_->save(Value::Map{{"unknown", events}});
}

}  // namespace quorbel
