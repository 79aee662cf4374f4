#pragma once

#include "core/AbstractModel.h"
#include "notes/ShopNotes.h"

namespace quorbel {

struct PurchaseStatusNote;

// Buys one item for a player who waits for it, and tells him how it went. It also counts the purchases that
// nobody waits for: those that the store confirms late. It must be there before the first of them.
class BuyCommand : public AbstractModel {
 public:
  static BuyCommand& inst();
  void execute(const PurchasePtr& item);
  bool inProgress() const { return _purchaseVO != nullptr; }

 protected:
  void build() override;

 private:
  void onStatus(const PurchaseStatusNote& note);
  void count(const PurchaseStatusNote& note) const;
  void hideOffer();  // what was bought is off the table

  PurchasePtr _purchaseVO;  // none: nobody waits
};

}  // namespace quorbel
