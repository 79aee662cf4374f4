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
  // Ends the newest order of a product, as the store has sold or refused it. Returns the Place of whoever has
  // ordered it, or that of whoever plays if nobody has.
  static std::string end(const std::string& id);
  // Makes whoever plays the payer of what was ordered in `place`, a Place that he has given up.
  static void join(const std::string& place);
};

}  // namespace quorbel
