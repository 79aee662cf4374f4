#pragma once

#include <string>
#include <vector>

#include "core/SOEnum.h"
#include "core/SORepository.h"
#include "server/PurchaseVO.h"

namespace quorbel {

// The catalogue: what the server offers, with the names and prices that the system's store gives. Until both
// have answered it holds what they said last time, or at first the catalogue that comes with the game.
class ShopItems {
 public:
  using Items = std::vector<PurchasePtr>;

  void load();
  void updateItemsFromBackend(const Value& data);  // {credits, bonuses, promotions, defaultOfferID}
  void updateItems(const Value& products);         // the store's list: each {id, name, description, pricing}
  const Items& fillFromLocalItems();               // goes back to the items that were saved last
  void save();
  Value toObject() const;

  const Items& items() const { return items_; }
  const std::vector<std::string>& itemIDs() const { return itemIDs_; }  // the store is asked about these
  const std::string& defaultOfferID() const { return defaultOfferID_; }

  // These return null when there is no such item.
  PurchasePtr getPurchaseByID(const std::string& id) const { return find(items_, id); }
  PurchasePtr getPurchaseByType(int bonusType, int group = -1) const;
  PurchasePtr getCreditsWithMinCount() const;
  PurchasePtr getCreditPurchaseByValue(int value) const;  // the smallest pack that is enough, or the largest
  // Also finds items that the server offered earlier in this run, and those that come with the game: somebody
  // may have paid for one.
  PurchasePtr everOffered(const std::string& id) const;

  static Items packaged();

 private:
  static PurchasePtr find(const Items& items, const std::string& id);
  void fill(const Value& stored);

  SORepository store_{SOEnum::SHOP_ITEMS_SO_NAME};
  // offered_: everything that the server has offered in this run, even what the store doesn't sell.
  Items items_, offered_;
  std::vector<std::string> itemIDs_;
  std::string defaultOfferID_;
  Value saved_;
};

}  // namespace quorbel
