#pragma once

#include <string>
#include <vector>

#include "core/SOEnum.h"
#include "core/SORepository.h"
#include "server/PurchaseVO.h"

namespace quorbel {

// The catalogue: what the server offers, under the names and at the prices of the system's store. Until both
// have answered, what they said last time; before the first time, the packaged catalogue.
class ShopItems {
 public:
  using Items = std::vector<PurchasePtr>;

  void load();
  void updateItemsFromBackend(const Value& data);  // {credits, bonuses, promotions, defaultOfferID}
  void updateItems(const Value& products);         // of the store: each {id, name, description, pricing}
  const Items& fillFromLocalItems();               // as they were when last saved
  void save();
  Value toObject() const;

  const Items& items() const { return items_; }
  const std::vector<std::string>& itemIDs() const { return itemIDs_; }  // to ask the store about
  const std::string& defaultOfferID() const { return defaultOfferID_; }

  // None when there is no such item.
  PurchasePtr getPurchaseByID(const std::string& id) const { return find(items_, id); }
  PurchasePtr getPurchaseByType(int bonusType, int group = -1) const;
  PurchasePtr getCreditsWithMinCount() const;
  PurchasePtr getCreditPurchaseByValue(int value) const;  // the smallest pack that is enough, or the largest
  // Also what the server offered before in this run, and the packaged items: somebody may have paid for one.
  PurchasePtr everOffered(const std::string& id) const;

  static Items packaged();

 private:
  static PurchasePtr find(const Items& items, const std::string& id);
  void fill(const Value& stored);

  SORepository store_{SOEnum::SHOP_ITEMS_SO_NAME};
  Items items_, offered_;  // offered_: by the server, whatever the store said about it
  std::vector<std::string> itemIDs_;
  std::string defaultOfferID_;
  Value saved_;
};

}  // namespace quorbel
