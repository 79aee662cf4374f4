#include "shop/store/AbstractInAppPurchase.h"

#include "core/Config.h"
#include "core/TextUtils.h"

namespace quorbel {

void AbstractInAppPurchase::build() {
  _timer = make<Timer>(PATIENCE);
  _timer->onTimer = {this, &AbstractInAppPurchase::onTimerCompleate};
}

void AbstractInAppPurchase::init(const IDs& ids, Callback<> ready) {
  _IDs = ids;
  _initCompleteCallback = std::move(ready);
}

void AbstractInAppPurchase::activateTimer() {
  if (!_inProcess) return;
  _timer->reset();
  _timer->start();
}

void AbstractInAppPurchase::deactivateTimer() { _timer->reset(); }

void AbstractInAppPurchase::end() {
  _inProcess = _isBuying = false;
  deactivateTimer();
}

void AbstractInAppPurchase::onTimerCompleate() {
  constexpr const char* SILENT = "WRONG_CONNECTION";
  log("no answer");
  const bool wasBuying = _isBuying;
  end();
  failProducts(SILENT);
  if (wasBuying) fail(SILENT);
}

void AbstractInAppPurchase::fail(const std::string& message, const std::string& id) {
  dispatchError(Value::Map{{"message", message}, {"id", id}});
}

void AbstractInAppPurchase::failProducts(const std::string& message) {
  dispatchEvent(InAppEvents::PRODUCTS_ERROR, Value(Value::Map{{"message", message}}));
}

void AbstractInAppPurchase::report(const std::string& number) {
  if (!open_.isForPlayer(number)) return;
  const Value paid = open_.paid()[number];
  const std::string id = paid["id"].text();
  const Value info = Value::Map{{"original-transaction-id", paid["order"]},
                                {"original-purchase-date-ms", paid["firstTime"]},
                                {"purchase-date-ms", paid["time"]}};
  dispatchEvent(InAppEvents::PURCHASE_SUCCESS_EVENT,
                Value(Value::Map{{"id", id},
                                 {"receipt", TextUtils::without(id, Config::IAPIDSuffix())},
                                 {"number", number},
                                 {"parsedReceipt", Value::Map{{"purchase_info", info}}}}));
}

}  // namespace quorbel
