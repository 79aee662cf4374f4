#pragma once

#include "device/Value.h"

namespace quorbel {

// A purchase as the server wants it: {productID, os, transactionDate}.
struct PurchaseInfo {
  static Value convertToBE(const Value& record);
};

}  // namespace quorbel
