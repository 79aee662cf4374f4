#pragma once

#include "device/Store.h"
#include "server/PurchaseVO.h"

namespace quorbel {

// Remembers what was ordered from the store, and by whom. The store may answer days later, when the catalogue
// has changed or somebody else plays.
class Orders {
 public:
  static void ask(const PurchasePtr& item);
  static PurchasePtr asked(const std::string& id);  // the item as it was ordered last; null if it never was
  static std::string payer(const std::string& id);  // the Place of whoever has ordered it last
  // Makes whoever plays the payer of what was ordered in `place`, a Place that he has given up.
  static void join(const std::string& place);
};

}  // namespace quorbel
