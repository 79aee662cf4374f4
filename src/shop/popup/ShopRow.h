#pragma once

#include "server/PurchaseVO.h"

namespace quorbel {

// What a row of the shop shows.
struct ShopRow {
  PurchasePtr vo;
  bool withAdverts = false;  // an advert can be watched now, which is the price of some products
  bool operator==(const ShopRow&) const = default;
};

}  // namespace quorbel
