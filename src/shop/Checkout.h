#pragma once

#include "notes/ShopNotes.h"
#include "shop/CatalogueUpdate.h"
#include "shop/Delivery.h"
#include "shop/Shop.h"

namespace quorbel {

// Deals with the system's store: asks it for products and prices, has it sell or restore what the player
// wants, and passes what was paid for on to Delivery.
class Checkout : public AbstractModel {
 public:
  explicit Checkout(Delivery& delivery) : delivery_(delivery) {}

  bool isSupported() const { return store_->isSupport(); }
  ShopItems& catalogue() const { return store_->catalogue(); }
  void update(CatalogueUpdate::OnDone done = nullptr) { update_->start(std::move(done)); }
  void cancelUpdate() { update_->cancel(); }
  void requestProductsInfo() { store_->requestProductsInfo(); }
  void buy(const PurchasePtr& vo);  // is answered by a PurchaseStatusNote
  void restore();  // is answered by a PurchaseRestoreNote, or a PurchaseStatusNote if it fails
  // Purchases made in `place`, which the player has given up, are his too when the store confirms them late.
  static void join(const std::string& place);

 protected:
  void build() override;

 private:
  void onShop(const ShopNote& note);
  void endUpdate(bool succeeded);
  void onNoProducts();
  void onError(const Value& data);
  void onPurchased(const Value& event);
  void onRestored(const Value& event);
  PurchasePtr paidItem(const std::string& id) const;

  Delivery& delivery_;
  std::string buying_;  // the product that the store is asked to sell
  std::shared_ptr<CatalogueUpdate> update_;
  std::shared_ptr<Shop> store_;
};

}  // namespace quorbel
