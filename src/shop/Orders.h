#pragma once

#include "device/Store.h"
#include "server/PurchaseVO.h"

namespace quorbel {

// Remembers what was ordered from the store, and by whom. The store may answer days later, when the catalogue
// has changed or somebody else plays: a child may have to wait until the parents agree.
class Orders {
 public:
  static void ask(const PurchasePtr& item);
  static PurchasePtr asked(const std::string& id);  // the item as it was ordered last; null if it never was
  // The Place of whoever has ordered this product last, or that of whoever plays if no order is open.
  static std::string payer(const std::string& id);
  static void end(const std::string& id);  // the store has sold or refused what was ordered last
  // Makes whoever plays the payer of what was ordered in `place`, a Place that he has given up.
  static void join(const std::string& place);
};

}  // namespace quorbel
