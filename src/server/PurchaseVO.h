#pragma once

#include <memory>
#include <string>

#include "device/Value.h"

namespace quorbel {

// Something that can be bought, or given.
struct PurchaseVO {
  bool isActive = false;  // may be shown and bought
  std::string id, name, description, price;
  int count = 0;
  int group = 0, bonusType = 0, type = 0;  // see BonusEnum
  int oldCount = 0;                        // before the deal
  double local_timer = -1, expiration_date = -1;

  // As it is stored. A gift names `group`, `bonusType` and `count` only.
  static std::shared_ptr<PurchaseVO> getFromObject(const Value& data);
  Value toObject() const;

  // As the server describes it, in its list for one group.
  static std::shared_ptr<PurchaseVO> getFromBackendObj(const Value& entry, int group,
                                                       const std::string& idSuffix = "",
                                                       bool lowerCaseID = false);
  // A second description of the same product: what it leaves out stays. Both also set the game
  // constant of how long the larger gauge lasts: the server tells it with that product.
  void updateByObject(const Value& entry, const std::string& idSuffix = "", bool lowerCaseID = false);
  // The product's id in the store of this system.
  static std::string storeID(const Value& entry, int group, const std::string& idSuffix, bool lowerCaseID);
};

using PurchasePtr = std::shared_ptr<PurchaseVO>;

}  // namespace quorbel
