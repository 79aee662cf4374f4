#pragma once

#include "device/Store.h"
#include "server/PurchaseVO.h"

namespace quorbel {

// What was asked of the store, and by whom. The store may answer days later, when the catalogue has changed
// and somebody else plays.
class Orders {
 public:
  static void ask(const PurchasePtr& item);
  static PurchasePtr asked(const std::string& id);  // as it was offered; none: nobody has asked for it
  static std::string payer(const std::string& id);  // the Place of whoever has asked for it last
  static void join(const std::string& place);       // which he has given up for the one where he plays now
};

}  // namespace quorbel
