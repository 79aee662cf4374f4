#include "shop/store/IOSinAppPurchase.h"

#include <algorithm>
#include <cstdio>
#include <exception>

#include "core/TextUtils.h"

namespace quorbel {

namespace {

constexpr const char* NO_STORE = "InAppPurchaseController does not supported";

std::string productOf(const IOSBilling::Report& report) {
  return report.transactions.empty() ? "" : report.transactions.front().productIdentifier;
}

bool completesPurchase(const IOSBilling::Transaction& transaction) {
  return transaction.error.empty() &&
         (transaction.state == transaction.PURCHASED || transaction.state == transaction.RESTORED);
}

std::string priceOf(const IOSBilling::Product& product) {
  char price[32];
  std::snprintf(price, sizeof price, "%.2f ", product.price);
  return price + TextUtils::getCurrency(product.priceLocale).value_or("");
}

}  // namespace

void IOSinAppPurchase::build() {
  AbstractInAppPurchase::build();
  const auto on = [this](const char* event, auto handler) {
    const auto hear = [this, handler](const Event& raised) {
      end();
      (this->*handler)(reportOf<Report>(raised));
    };
    service().addEventListener(event, {this, hear});
  };
  on(IOSBilling::DETAILS_SUCCEEDED, &IOSinAppPurchase::onDetails);
  on(IOSBilling::DETAILS_FAILED, &IOSinAppPurchase::onDetailsFailed);
  on(IOSBilling::PURCHASE_SUCCEEDED, &IOSinAppPurchase::onPurchased);
  on(IOSBilling::PURCHASE_CANCELLED, &IOSinAppPurchase::onCancelled);
  on(IOSBilling::PURCHASE_FAILED, &IOSinAppPurchase::onFailed);
  on(IOSBilling::TRANSACTION_FINISHED, &IOSinAppPurchase::onFinished);
  on(IOSBilling::RESTORE_SUCCEEDED, &IOSinAppPurchase::onRestored);
  on(IOSBilling::RESTORE_COMPLETED, &IOSinAppPurchase::onRestored);
  on(IOSBilling::RESTORE_FAILED, &IOSinAppPurchase::onRestoreFailed);
}

// ---- requests

void IOSinAppPurchase::request() {
  begin();
  activateTimer();
}

void IOSinAppPurchase::init(const IDs& ids, Callback<> ready) {
  AbstractInAppPurchase::init(ids, std::move(ready));
  getProducts(ids);
}

bool IOSinAppPurchase::getProducts(const IDs& ids) {
  _IDs = ids;
  if (!service().isSupported() || !service().canMakePayments()) return false;
  service().loadDetails(ids);
  beginProducts();
  activateTimer();
  return true;
}

bool IOSinAppPurchase::buy(const std::string& id) {
  if (!service().isSupported() || (!_inited && !service().canMakePayments())) {
    fail(NO_STORE);
    return false;
  }
  if (_inited) {
    transact(id);
  } else {
    _cashID = id;
    getProducts(_IDs);
  }
  return true;
}

void IOSinAppPurchase::transact(const std::string& id) {
  request();
  try {
    service().purchase(id, 1);
  } catch (const std::exception& error) {
    end();
    fail(std::string("Transaction failed:") + error.what(), id);
  }
}

// What waits for the product details is bought whatever came of them.
void IOSinAppPurchase::startCashed() {
  if (const std::string id = std::exchange(_cashID, ""); !id.empty()) transact(id);
}

void IOSinAppPurchase::restore() {
  if (!service().isSupported()) return fail(NO_STORE);
  restoring_ = true;
  service().restore();
  request();
}

void IOSinAppPurchase::onTimerCompleate() {
  AbstractInAppPurchase::onTimerCompleate();
  startCashed();
  finishPending();
}

// ---- transactions

// Once it is finished the store forgets it, so what it has paid for is put on record before.
void IOSinAppPurchase::finish(const Transaction& transaction) {
  if (transaction.state == Transaction::PURCHASING) return;
  if (completesPurchase(transaction)) {
    const bool restored = !transaction.originalIdentifier.empty();
    const bool isKept = open_.pay(transaction.identifier, transaction.productIdentifier,
                                  restored ? transaction.originalIdentifier : transaction.identifier,
                                  transaction.date, restored ? transaction.originalDate : transaction.date);
    if (!isKept) return fail("no room");
  }
  try {
    service().finish(transaction.identifier);
  } catch (const std::exception& error) {
    log("not finished", transaction.identifier, error.what());
  }
}

void IOSinAppPurchase::finishPending() {
  for (const auto& transaction : service().pending()) finish(transaction);
}

// Paid for and no longer in the store's queue: it was finished, but nobody heard of it, or another player
// did.
void IOSinAppPurchase::takeUpOpenPurchases() {
  const auto pending = service().pending();
  const Value open = open_.paid();
  for (const auto& [identifier, paid] : open.map())
    if (std::ranges::find(pending, identifier, &Transaction::identifier) == pending.end()) report(identifier);
}

// ---- answers

void IOSinAppPurchase::onDetails(const Report& report) {
  _inited = true;
  Value::List products;
  for (const auto& product : report.products) {
    const std::string price = priceOf(product);
    products.push_back(Value::Map{{"name", product.title},
                                  {"id", product.identifier},
                                  {"description", product.description},
                                  {"pricing", price},
                                  {"currency", price}});
  }
  takeUpOpenPurchases();
  finishPending();
  dispatchEvent(InAppEvents::PRODUCTS_INFO_SUCCESS_EVENT, Value(Value::Map{{"products", products}}));
  startCashed();
}

void IOSinAppPurchase::onDetailsFailed(const Report& report) {
  failProducts(report.error);
  startCashed();
}

void IOSinAppPurchase::onPurchased(const Report& report) {
  for (const auto& transaction : report.transactions) finish(transaction);
  finishPending();
}

void IOSinAppPurchase::onCancelled(const Report& report) {
  for (const auto& transaction : report.transactions) finish(transaction);
  fail("Transaction canceled:" + report.error, productOf(report));
  finishPending();
}

void IOSinAppPurchase::onFailed(const Report& report) {
  for (const auto& transaction : report.transactions) finish(transaction);
  fail("Transaction failed:" + report.error, productOf(report));
  finishPending();
}

void IOSinAppPurchase::onFinished(const Report& report) {
  for (const auto& transaction : report.transactions) {
    log("finished", transaction.identifier, transaction.productIdentifier, transaction.error);
    if (open_.paid().has(transaction.identifier)) {
      this->report(transaction.identifier);
    } else if (!transaction.error.empty()) {
      finishPending();
      fail("Transaction failed:" + transaction.error, transaction.productIdentifier);
    }
  }
}

void IOSinAppPurchase::onRestored(const Report& report) {
  if (!std::exchange(restoring_, false)) return;  // the store may say it twice
  Value::List restored;
  for (const auto& transaction : report.transactions) restored.push_back(transaction.productIdentifier);
  dispatchEvent(InAppEvents::PURCHASES_RESTORE_SUCCESS_EVENT, Value(Value::Map{{"products", restored}}));
  finishPending();
}

void IOSinAppPurchase::onRestoreFailed(const Report& report) {
  if (std::exchange(restoring_, false)) dispatchError(report.error);
}

}  // namespace quorbel
