/*
 * Converts shop products between three forms: the struct, the map that toObject() writes and
 * getFromObject() reads, and the server's entries. A server entry goes through updateByObject(),
 * both for a new product and for later changes, and storeID() builds its id. The values already in
 * the struct serve there as fallbacks for several fields.
 */
#include "server/PurchaseVO.h"

#include <algorithm>

#include "core/Constants.h"
#include "device/Utf8.h"
#include "server/BonusEnum.h"

namespace quorbel {

namespace {

// So many of something: nobody sells less than nothing, nor a million.
int amount(const Value& value, int fallback = 0) {
  // The clamp works on 64 bits before the cast, so a huge number can't wrap: -5 gives 0 and
  // 5'000'000'000 gives 1'000'000.
  return int(std::clamp<std::int64_t>(value.integer(fallback), 0, 1'000'000));
}

}  // namespace

PurchasePtr PurchaseVO::getFromObject(const Value& data) {
  auto item = std::make_shared<PurchaseVO>();
  item->isActive = data["isActive"].truthy();
  item->id = data["id"].text();
  item->name = data["name"].text();
  item->description = data["description"].text();
  item->price = data["price"].text();
  item->count = amount(data["count"]);
  item->group = int(data["group"].integer());
  item->bonusType = int(data["bonusType"].integer());
  item->type = int(data["type"].integer());
  item->oldCount = amount(data["oldCount"]);
  item->local_timer = data["local_timer"].number(-1);
  item->expiration_date = data["expiration_date"].number(-1);
  return item;
}

Value PurchaseVO::toObject() const {
  return Value::Map{{"isActive", isActive},
                    {"id", id},
                    {"name", name},
                    {"description", description},
                    {"price", price},
                    {"count", count},
                    {"group", group},
                    {"bonusType", bonusType},
                    {"type", type},
                    {"oldCount", oldCount},
                    {"local_timer", local_timer},
                    {"expiration_date", expiration_date}};
}

std::string PurchaseVO::storeID(const Value& entry, int group, const std::string& idSuffix,
                                bool lowerCaseID) {
  std::string id = entry["product_id"].text();
  if (lowerCaseID) id = Utf8::lower(id);
  id += idSuffix;
  // With neither a product id nor a suffix the group stands in: group 3 gives "3.".
  return id.empty() ? std::to_string(group) + "." : id;
}

PurchasePtr PurchaseVO::getFromBackendObj(const Value& entry, int group, const std::string& idSuffix,
                                          bool lowerCaseID) {
  auto item = std::make_shared<PurchaseVO>();
  item->group = group;
  item->count = 1;
  // The group and count must be set before this call: the id may fall back on the group, and a
  // missing `value` keeps the count of 1. The description and name come after it, since they
  // derive from the id and bonus type it sets.
  item->updateByObject(entry, idSuffix, lowerCaseID);
  item->description = item->id;
  item->name = BonusEnum::getBonusName(item->bonusType);
  return item;
}

void PurchaseVO::updateByObject(const Value& entry, const std::string& idSuffix, bool lowerCaseID) {
  id = storeID(entry, group, idSuffix, lowerCaseID);
  count = amount(entry["value"], count);
  // A missing `is_active` counts as active; one that is present has to read as 1.
  isActive = !entry.has("is_active") || entry["is_active"].integer() == 1;
  type = int(entry["type"].integer(type));
  oldCount = amount(entry["old_value"], oldCount);
  local_timer = entry["local_timer"].number(local_timer);
  expiration_date = entry["expiration_date"].number(expiration_date);
  if (entry.has("bonusType")) {
    bonusType = int(entry["bonusType"].integer());
    // An explicit `bonusType` wins over `key`, and the game constant below stays untouched.
    return;
  }
  bonusType = entry.has("key") ? BonusEnum::getBonusTypeInt(entry["key"]) : BonusEnum::BTcredits;
  // With this product the server also tells how long such extensions last: a rule of the game.
  if (bonusType == BonusEnum::BTtempExtension && entry.has("limit")) {
    Constants::setGameConstants(
        {Value::Map{{"name", GameConst::PARAM_TEMPORARY_EXTENSION_TIME_LIMIT}, {"value", entry["limit"]}}});
  }
}

}  // namespace quorbel
