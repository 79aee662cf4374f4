#include "shop/Checkout.h"

#include "core/Logger.h"
#include "shop/Orders.h"
#include "shop/promo/TimedPromoController.h"
#include "stage/Stage.h"

namespace quorbel {

void Checkout::build() {
  listen(&Checkout::onShop);
  update_ = make<CatalogueUpdate>(
      Callback<const Value&>{this, [this](const Value& reply) { store_->update(reply); }});
  store_ = make<Shop>(Callback<>{this, [this] { update(); }});
}

void Checkout::buy(const PurchasePtr& vo) {
  Orders::ask(vo);
  buying_ = vo->id;
  store_->buy(vo);
}

void Checkout::restore() { store_->restore(); }

void Checkout::join(const std::string& place) {
  Orders::join(place);
  OpenPurchases().join(place);
}

void Checkout::onShop(const ShopNote& note) {
  if (note.eventType == InAppEvents::PRODUCTS_INFO_SUCCESS_EVENT) endUpdate(true);
  if (note.eventType == InAppEvents::PURCHASE_SUCCESS_EVENT) onPurchased(note.content);
  if (note.eventType == InAppEvents::PURCHASES_RESTORE_SUCCESS_EVENT) onRestored(note.content);
  if (note.eventType == InAppEvents::ERROR) {
    if (!buying_.empty() && note.content["id"].text() == buying_) Orders::end(std::exchange(buying_, ""));
    onError(note.content);
  }
  if (note.eventType == InAppEvents::PRODUCTS_ERROR) onNoProducts();
}

// Whoever waits for the catalogue sees at once whether its promotion runs.
void Checkout::endUpdate(bool succeeded) {
  if (Stage::current()) TimedPromoController::inst().checkProductsForTimedPromo();
  update_->end(succeeded);
}

void Checkout::onNoProducts() {
  if (!update_->isAwaited()) return;
  catalogue().fillFromLocalItems();
  endUpdate(false);
}

void Checkout::onError(const Value& data) {
  Logger::logToFile("[Checkout]", "Error :", data.json());
  Value failure = data.isMap() ? data : Value(Value::Map{{"message", data.text()}});
  failure.set("status", "Error");
  sendNotification(PurchaseStatusNote(failure, nullptr, false));
}

// What the player was offered counts, whatever the catalogue has become.
PurchasePtr Checkout::paidItem(const std::string& id) const {
  const auto asked = Orders::asked(id);
  return asked ? asked : catalogue().everOffered(id);
}

// A product that nobody knows waits for the day when the catalogue does. The store tells it again until then.
void Checkout::onPurchased(const Value& event) {
  if (event["id"].text() == buying_) buying_.clear();
  const PurchasePtr vo = paidItem(event["id"].text());
  if (!vo) return;
  const Value& info = event["parsedReceipt"]["purchase_info"];
  const bool isRestored = info["original-purchase-date-ms"].number() < info["purchase-date-ms"].number();
  const Value record = Value::Map{{"vo", vo->toObject()},
                                  {"status", PurchaseStatusNote::OK},
                                  {"receipt", event["receipt"]},
                                  {"isRestored", isRestored},
                                  {"purchaseInfo", info}};
  const auto effect = delivery_.deliver(vo, record);
  if (effect == Delivery::Effect::NO_ROOM) return onError(Value::Map{{"message", "no room"}, {"id", vo->id}});
  store_->settle(event["number"].text());
  sendNotification(PurchaseStatusNote(record, vo, effect == Delivery::Effect::NOW));
}

void Checkout::onRestored(const Value& event) {
  for (const auto& id : event["products"].list())
    if (const auto vo = catalogue().everOffered(id.text())) delivery_.add(vo, true);
  sendNotification(PurchaseRestoreNote(event.isNull() ? PurchaseRestoreNote::KO : PurchaseRestoreNote::OK));
}

}  // namespace quorbel
