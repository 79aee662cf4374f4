#include "shop/store/AndroidInAppPurchase.h"

#include <algorithm>

#include "core/TextUtils.h"
#include "device/contains.h"

namespace quorbel {

namespace {

constexpr const char *REFUSED = "PURCHASE_ERROR", *OWNED = "Item Already Owned";

const AndroidBilling::Purchase* find(const std::vector<AndroidBilling::Purchase>& purchases,
                                     const std::string& id) {
  const auto found = std::ranges::find(purchases, id, &AndroidBilling::Purchase::itemId);
  return found == purchases.end() ? nullptr : &*found;
}

}  // namespace

void AndroidInAppPurchase::build() {
  AbstractInAppPurchase::build();
  isSupported = service().isSupported();
  const auto on = [&](const char* event, auto handler) {
    const auto take = [this, handler](const Event& raised) { (this->*handler)(reportOf<Report>(raised)); };
    service().addEventListener(event, {this, take});
  };
  service().addEventListener(AndroidBilling::READY, {this, &AndroidInAppPurchase::onReady});
  service().addEventListener(AndroidBilling::NOT_SUPPORTED, {this, &AndroidInAppPurchase::onNotSupported});
  on(AndroidBilling::DETAILS_LOADED, &AndroidInAppPurchase::onDetails);
  on(AndroidBilling::PURCHASE_SUCCEEDED, &AndroidInAppPurchase::onPurchased);
  on(AndroidBilling::PURCHASE_FAILED, &AndroidInAppPurchase::onPurchaseFailed);
  on(AndroidBilling::CONSUME_SUCCEEDED, &AndroidInAppPurchase::onConsumed);
  on(AndroidBilling::INVENTORY_LOADED, &AndroidInAppPurchase::onInventory);
  on(AndroidBilling::DETAILS_FAILED, &AndroidInAppPurchase::onDetailsFailed);
  on(AndroidBilling::CONSUME_FAILED, &AndroidInAppPurchase::onConsumeFailed);
  on(AndroidBilling::INVENTORY_FAILED, &AndroidInAppPurchase::onInventoryFailed);
}

bool AndroidInAppPurchase::refuse() {
  fail(REFUSED);
  return false;
}

bool AndroidInAppPurchase::isConsumable(const std::string& id) const {
  const Value asked = open_.asked()[id];  // as it was when it was bought: the catalogue may have changed
  return asked.boolean(!contains(_nonConsumableIDs, id));
}

// ---- requests

void AndroidInAppPurchase::init(const IDs& ids, Callback<> ready) {
  AbstractInAppPurchase::init(ids, std::move(ready));
  log("starting billing service...");
  service().start();
}

bool AndroidInAppPurchase::getProducts(const IDs& ids) {
  _IDs = ids;
  if (!isReady()) {
    failProducts(REFUSED);
    return false;
  }
  beginProducts();
  service().loadDetails(ids);
  return true;
}

bool AndroidInAppPurchase::buy(const std::string& id) {
  if (!isSupported) return refuse();
  begin();
  if (!service().isReady()) {
    _cashID = id;
    service().start();
    return true;
  }
  open_.ask(id, !contains(_nonConsumableIDs, id));
  service().purchase(id);
  return true;
}

void AndroidInAppPurchase::restore() {
  if (!isReady()) return void(refuse());
  begin();
  restoring_ = true;
  service().loadInventory();
}

// ---- answers

void AndroidInAppPurchase::onReady() {
  _inited = true;
  if (isSupported) std::exchange(_initCompleteCallback, nullptr)();
  if (const std::string id = std::exchange(_cashID, ""); !id.empty()) buy(id);
}

void AndroidInAppPurchase::onNotSupported() {
  isSupported = false;
  end();
  log("billing is not supported");
  if (!std::exchange(_cashID, "").empty()) refuse();
}

void AndroidInAppPurchase::onDetails(const Report& report) {
  end();
  Value::List products;
  for (const auto& detail : report.details) {
    const std::string price = TextUtils::without(detail.price, detail.currency) + detail.currency;
    products.push_back(Value::Map{{"name", TextUtils::without(detail.title, APP_NAME)},
                                  {"id", detail.itemId},
                                  {"description", detail.description},
                                  {"pricing", price},
                                  {"currency", price}});
  }
  dispatchEvent(InAppEvents::PRODUCTS_INFO_SUCCESS_EVENT, Value(Value::Map{{"products", products}}));
  if (isReady()) service().loadInventory();
}

void AndroidInAppPurchase::onDetailsFailed(const Report& report) {
  ended("onDetailsFailed", report);
  failProducts(REFUSED);
}

void AndroidInAppPurchase::onPurchased(const Report& report) {
  if (report.purchases.empty()) return;
  const auto& purchase = report.purchases.front();
  _purchases.push_back(purchase);
  take(purchase.itemId, open_.pay(purchase.orderId, purchase.itemId, purchase.orderId, purchase.time));
}

void AndroidInAppPurchase::take(const std::string& id, bool isKept) {
  if (isKept) return deliver(id);
  end();
  fail("no room");  // the service keeps it until there is
}

void AndroidInAppPurchase::deliver(const std::string& id) {
  if (isConsumable(id)) {
    if (!contains(consuming_, id)) consuming_.push_back(id);
    return service().consume(id);
  }
  reportAll(id);
}

void AndroidInAppPurchase::reportAll(const std::string& id) {
  end();
  open_.withdraw(id);
  for (const auto& number : open_.paidFor(id)) report(number);
}

void AndroidInAppPurchase::onPurchaseFailed(const Report& report) {
  const std::string text = "ERROR :" + report.itemId +
                           " onPurchaseFailed, : " + std::to_string(report.errorId) + ", t : " + report.text;
  log(text);
  if (report.text.find(OWNED) != std::string::npos) return onOwned(report.itemId);
  open_.withdraw(report.itemId);
  end();
  fail(text, report.itemId);
}

// A purchase whose order wasn't known yet goes by its product's id: it isn't another one.
bool AndroidInAppPurchase::pay(const AndroidBilling::Purchase& owned) {
  return open_.paid().has(owned.itemId) || open_.pay(owned.orderId, owned.itemId, owned.orderId, owned.time);
}

// It was paid for before, but hasn't taken effect. Another player may have done that: then it is his.
void AndroidInAppPurchase::onOwned(const std::string& id) {
  const auto* owned = find(_purchases, id);
  const bool isKept = owned ? pay(*owned) : !open_.paidFor(id).empty() || open_.pay(id, id, "", 0);
  const auto isHis = [this](const std::string& number) { return open_.isForPlayer(number); };
  if (isKept && std::ranges::none_of(open_.paidFor(id), isHis)) {
    end();
    fail(OWNED, id);
  }
  take(id, isKept);
}

void AndroidInAppPurchase::onConsumed(const Report& report) {
  std::erase(consuming_, report.itemId);
  std::erase_if(_purchases, [&](const auto& purchase) { return purchase.itemId == report.itemId; });
  reportAll(report.itemId);
}

void AndroidInAppPurchase::onInventory(const Report& report) {
  _purchases = report.purchases;
  if (!std::exchange(restoring_, false)) return takeUpOpenPurchases();
  end();
  Value::List restored;
  for (const auto& purchase : _purchases)
    if (contains(_nonConsumableIDs, purchase.itemId)) restored.push_back(purchase.itemId);
  dispatchEvent(InAppEvents::PURCHASES_RESTORE_SUCCESS_EVENT, Value(Value::Map{{"products", restored}}));
}

// Paid for and still owned: it wants to be consumed. Paid for and gone: it was, but nobody heard of it.
void AndroidInAppPurchase::takeUpOpenPurchases() {
  const Value paid = open_.paid(), asked = open_.asked();
  for (const auto& [number, purchase] : paid.map()) {
    const std::string id = purchase["id"].text();
    if (!contains(consuming_, id) && !find(_purchases, id)) report(number);
  }
  for (const auto& owned : _purchases) {
    const bool isOpen = asked.has(owned.itemId) || !open_.paidFor(owned.itemId).empty();
    if (!isOpen || contains(consuming_, owned.itemId)) continue;
    if (pay(owned)) deliver(owned.itemId);
  }
}

void AndroidInAppPurchase::onConsumeFailed(const Report& report) {
  std::erase(consuming_, report.itemId);
  fail(ended("onConsumeFailed", report), report.itemId);
}

void AndroidInAppPurchase::onInventoryFailed(const Report& report) {
  const std::string text = ended("onInventoryFailed", report);
  if (std::exchange(restoring_, false)) fail(text);
}

std::string AndroidInAppPurchase::ended(const std::string& how, const Report& report) {
  const std::string text =
      "ERROR : " + how + ", : " + std::to_string(report.errorId) + ", t : " + report.text;
  log(text);
  end();
  return text;
}

}  // namespace quorbel
