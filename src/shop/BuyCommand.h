#pragma once

#include "core/AbstractModel.h"
#include "notes/ShopNotes.h"

namespace quorbel {

// Buys one item while the player waits, and shows him how that went. It also reports all purchases to the
// statistics, including those that the store confirms late, when nobody waits any more. So it must exist
// before the store confirms the first one.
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
  void hideOffer();  // closes the popup that has offered the item

  PurchasePtr _purchaseVO;  // the item that the player waits for, if any
};

}  // namespace quorbel
