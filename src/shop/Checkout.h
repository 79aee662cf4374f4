#pragma once

#include "notes/ShopNotes.h"
#include "shop/CatalogueUpdate.h"
#include "shop/Delivery.h"
#include "shop/Shop.h"

namespace quorbel {

struct ShopNote;

// Where the store is dealt with: it learns what is offered and what the player wants, and what it has sold
// goes to the delivery.
class Checkout : public AbstractModel {
 public:
  explicit Checkout(Delivery& delivery) : delivery_(delivery) {}

  bool isSupported() const { return store_->isSupport(); }
  ShopItems& catalogue() const { return store_->catalogue(); }
  void update(CatalogueUpdate::OnDone done = nullptr) { update_->start(std::move(done)); }
  void cancelUpdate() { update_->cancel(); }
  void requestProductsInfo() { store_->requestProductsInfo(); }
  void buy(const PurchasePtr& vo);  // the answer is a PurchaseStatusNote
  void restore();                   // ... a PurchaseRestoreNote, or a PurchaseStatusNote of a failure
  static void join(const std::string& place);  // what is confirmed late for that Place is the player's, too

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
  std::shared_ptr<CatalogueUpdate> update_;
  std::shared_ptr<Shop> store_;
};

}  // namespace quorbel
