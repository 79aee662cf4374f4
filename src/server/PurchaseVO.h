#pragma once

#include <memory>
#include <string>

#include "device/Value.h"

namespace quorbel {

// A product of the shop, or a gift.
struct PurchaseVO {
  bool isActive = false;  // may be shown and bought
  std::string id, name, description, price;
  int count = 0;
  int group = 0, bonusType = 0, type = 0;  // see BonusEnum
  int oldCount = 0;                        // the count without the promotion
  double local_timer = -1, expiration_date = -1;

  // Reads what toObject() has written. A gift has only `group`, `bonusType` and `count`.
  static std::shared_ptr<PurchaseVO> getFromObject(const Value& data);
  Value toObject() const;

  // Reads a product as the server describes it, in its list for one group.
  static std::shared_ptr<PurchaseVO> getFromBackendObj(const Value& entry, int group,
                                                       const std::string& idSuffix = "",
                                                       bool lowerCaseID = false);
  // Reads another description of the same product; what it leaves out stays as it was. Both functions also
  // set the game constant that says how long a temporary extension of the gauge lasts, as the server sends it
  // with that product.
  void updateByObject(const Value& entry, const std::string& idSuffix = "", bool lowerCaseID = false);
  // Returns the product's id in the store of this system.
  static std::string storeID(const Value& entry, int group, const std::string& idSuffix, bool lowerCaseID);
};

using PurchasePtr = std::shared_ptr<PurchaseVO>;

}  // namespace quorbel
