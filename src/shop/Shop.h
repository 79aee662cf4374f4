#pragma once

#include "core/AbstractModel.h"
#include "notes/ShopNotes.h"
#include "shop/ShopItems.h"
#include "shop/store/AbstractInAppPurchase.h"

namespace quorbel {

// Joins the catalogue and the store of this system, and tells by "ShopName" what the store reports. While the
// game is in the background the notes wait. Without a store the catalogue stays empty: nothing is for sale.
class Shop : public AbstractModel {
 public:
  using Store = std::shared_ptr<AbstractInAppPurchase>;
  static inline Store (*otherStore)() = nullptr;  // that of a system which is no phone's

  explicit Shop(Callback<> ready) : ready_(std::move(ready)) {}

  bool isSupport() const { return _inApp != nullptr; }  // there is a store
  ShopItems& catalogue() { return _items; }
  const ShopItems& catalogue() const { return _items; }

  void buy(const PurchasePtr& item);
  void restore();
  void settle(const std::string& number);  // the purchase is on record here: the store may forget it
  void update(const Value& reply);         // of the server, to the request for the goods
  void requestProductsInfo();

 protected:
  void build() override;

 private:
  Store chooseStore() const;
  void onProducts(const Value& data);
  void tellNonConsumable();  // the larger gauge for good is bought once only
  void relay(const std::string& type, const Value& data);
  void refuse();
  void onActivate();
  void onDeactivate();

  Callback<> ready_;
  ShopItems _items;
  Store _inApp;
  bool _appIsDeactivated = false;
  std::vector<ShopNote> _noteCash;
};

}  // namespace quorbel
