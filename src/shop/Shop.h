#pragma once

#include "core/AbstractModel.h"
#include "notes/ShopNotes.h"
#include "shop/ShopItems.h"
#include "shop/store/AbstractInAppPurchase.h"

namespace quorbel {

// Connects the catalogue with the system's store, and tells what the store reports by a ShopNote. These notes
// wait while the game is in the background. Without a store the catalogue stays empty.
class Shop : public AbstractModel {
 public:
  using Store = std::shared_ptr<AbstractInAppPurchase>;
  static inline Store (*otherStore)() = nullptr;  // makes the store for systems other than iOS and Android

  explicit Shop(Callback<> ready) : ready_(std::move(ready)) {}

  bool isSupport() const { return _inApp != nullptr; }  // whether there is a store
  ShopItems& catalogue() { return _items; }
  const ShopItems& catalogue() const { return _items; }

  void buy(const PurchasePtr& item);
  void restore();
  void settle(const std::string& number);  // tells the store that the purchase has taken effect
  void update(const Value& reply);  // takes over what the server offers, then asks the store for prices
  void requestProductsInfo();

 protected:
  void build() override;

 private:
  Store chooseStore() const;
  void onProducts(const Value& data);
  void tellNonConsumable();  // tells the store that the permanent extension of the gauge is bought only once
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
