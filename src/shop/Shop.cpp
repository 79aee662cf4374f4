#include "shop/Shop.h"

#include "core/Config.h"
#include "core/Platform.h"
#include "device/AppLife.h"
#include "server/BonusEnum.h"
#include "shop/store/AndroidInAppPurchase.h"
#include "shop/store/IOSinAppPurchase.h"

namespace quorbel {

Shop::Store Shop::chooseStore() const {
  if (Platform::isIOS()) return make<IOSinAppPurchase>();
  if (Platform::isAndroid()) return make<AndroidInAppPurchase>(Config::IAPAppName());
  return otherStore ? otherStore() : nullptr;
}

void Shop::build() {
  _inApp = chooseStore();
  if (_inApp) _items.load();
  AppLife::inst().addEventListener(AppLife::ACTIVATE, {this, &Shop::onActivate});
  AppLife::inst().addEventListener(AppLife::DEACTIVATE, {this, &Shop::onDeactivate});
  if (!_inApp) return;
  for (const char* type :
       {InAppEvents::ERROR, InAppEvents::PRODUCTS_ERROR, InAppEvents::PURCHASE_SUCCESS_EVENT,
        InAppEvents::PURCHASES_RESTORE_SUCCESS_EVENT}) {
    const auto tell = [this](const Event& event) {
      relay(event.type, std::any_cast<const Value&>(event.data));
    };
    _inApp->addEventListener(type, {this, tell});
  }
  _inApp->addEventListener(
      InAppEvents::PRODUCTS_INFO_SUCCESS_EVENT,
      {this, [this](const Event& event) { onProducts(std::any_cast<const Value&>(event.data)); }});
  tellNonConsumable();
  _inApp->init(_items.itemIDs(), ready_);
}

void Shop::buy(const PurchasePtr& item) {
  if (!_inApp) return refuse();
  _inApp->buy(item->id);
}

void Shop::restore() {
  if (!_inApp) return refuse();
  _inApp->restore();
}

void Shop::settle(const std::string& number) {
  if (_inApp) _inApp->settle(number);
}

void Shop::refuse() { relay(InAppEvents::ERROR, Value::Map{{"message", "there is no store"}}); }

void Shop::update(const Value& reply) {
  if (_inApp && !reply.isNull() && !reply.has("error")) _items.updateItemsFromBackend(reply["data"]);
  requestProductsInfo();
}

// Where payments are forbidden the store says nothing: the catalogue is shown as it is.
void Shop::requestProductsInfo() {
  if (_inApp && (_inApp->getProducts(_items.itemIDs()) || Platform::isAndroid())) return;
  sendNotification(ShopNote(InAppEvents::PRODUCTS_INFO_SUCCESS_EVENT, {}));
}

void Shop::onProducts(const Value& data) {
  _items.updateItems(data["products"]);
  tellNonConsumable();
  relay(InAppEvents::PRODUCTS_INFO_SUCCESS_EVENT, {});
}

void Shop::tellNonConsumable() {
  const auto permanent = _items.getPurchaseByType(BonusEnum::BTpermExtension, BonusEnum::BGbonus);
  _inApp->setNonConsumable(permanent ? IInAppPurchases::IDs{permanent->id} : IInAppPurchases::IDs{});
}

void Shop::relay(const std::string& type, const Value& data) {
  Logger::log("[Shop]", type, data.json());
  const ShopNote note(type, data);
  if (_appIsDeactivated) {
    _noteCash.push_back(note);
  } else {
    sendNotification(note);
  }
}

void Shop::onDeactivate() {
  _appIsDeactivated = true;
  if (_inApp) _inApp->deactivateTimer();
}

void Shop::onActivate() {
  _appIsDeactivated = false;
  if (_inApp && !Platform::isAndroid()) _inApp->activateTimer();
  while (!_noteCash.empty() && !_appIsDeactivated) {
    const ShopNote latest = _noteCash.back();
    _noteCash.pop_back();
    sendNotification(latest);
  }
}

}  // namespace quorbel
