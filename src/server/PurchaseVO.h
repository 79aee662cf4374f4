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

  // A gift names `group`, `bonusType` and `count` only.
  static std::shared_ptr<PurchaseVO> getFromObject(const Value& data) {
    auto item = std::make_shared<PurchaseVO>();
    item->isActive = data["isActive"].truthy();
    item->id = data["id"].text(), item->name = data["name"].text();
    item->description = data["description"].text(), item->price = data["price"].text();
    item->count = int(data["count"].integer()), item->group = int(data["group"].integer());
    item->bonusType = int(data["bonusType"].integer()), item->type = int(data["type"].integer());
    item->oldCount = int(data["oldCount"].integer());
    item->local_timer = data["local_timer"].number(-1);
    item->expiration_date = data["expiration_date"].number(-1);
    return item;
  }
};

using PurchasePtr = std::shared_ptr<PurchaseVO>;

}  // namespace quorbel
