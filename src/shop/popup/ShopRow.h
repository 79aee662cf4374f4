#pragma once

#include "server/PurchaseVO.h"

namespace quorbel {

// What a row of the shop shows.
struct ShopRow {
  PurchasePtr vo;
  bool withAdverts = false;  // one can be watched now: it is the price of some products
  bool operator==(const ShopRow&) const = default;
};

}  // namespace quorbel
