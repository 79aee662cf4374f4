#include "shop/ShopItems.h"

#include <algorithm>
#include <pugixml.hpp>

#include "core/Config.h"
#include "core/Logger.h"
#include "device/Files.h"
#include "device/Utf8.h"
#include "device/contains.h"
#include "server/BonusEnum.h"

namespace quorbel {

namespace {

constexpr struct {
  const char* key;
  int group;
} LISTS[] = {
    {"credits", BonusEnum::BGcredits}, {"bonuses", BonusEnum::BGbonus}, {"promotions", BonusEnum::BGpromo}};

Value stored(const ShopItems::Items& items) {
  Value::List list;
  for (const auto& item : items) list.push_back(item->toObject());
  return list;
}

// The smallest or largest count of the group's packs; the first of equal ones.
template <class Better, class Fits>
PurchasePtr best(const ShopItems::Items& items, Better better, Fits fits) {
  PurchasePtr found;
  for (const auto& item : items) {
    if (item->group != BonusEnum::BGcredits || !fits(*item)) continue;
    if (!found || better(item->count, found->count)) found = item;
  }
  return found;
}

}  // namespace

ShopItems::Items ShopItems::packaged() {
  pugi::xml_document file;
  if (!file.load_file((Files::assets() + "/purchases.xml").c_str()))
    Logger::logToFile("[ShopItems]", "no packaged catalogue");
  std::vector<pugi::xml_node> nodes;
  for (const auto& node : file.child("purchases").children("purchase")) nodes.push_back(node);
  const auto number = [](const pugi::xml_node& node) { return node.attribute("num").as_int(); };
  std::ranges::stable_sort(nodes, {}, number);
  Items items;
  for (const auto& node : nodes) {
    Value item = Value::Map{{"id", node.attribute("id").as_string()}};
    for (const auto& field : node.children()) item.set(field.name(), field.attribute("value").as_string());
    item.set("isActive", item["isActive"].integer() != 0);
    items.push_back(PurchaseVO::getFromObject(item));
  }
  return items;
}

void ShopItems::load() {
  const Value cache = store_.load();
  fill(cache["items"].isList() ? cache["items"] : stored(packaged()));
  saved_ = toObject();
}

void ShopItems::fill(const Value& list) {
  items_.clear();
  itemIDs_.clear();
  for (const auto& item : list.list()) items_.push_back(PurchaseVO::getFromObject(item));
}

const ShopItems::Items& ShopItems::fillFromLocalItems() {
  fill(saved_["items"]);
  return items_;
}

void ShopItems::save() {
  saved_ = toObject();
  store_.save(saved_);
}

Value ShopItems::toObject() const { return Value::Map{{"items", stored(items_)}}; }

void ShopItems::updateItemsFromBackend(const Value& data) {
  const std::string& suffix = Config::IAPIDSuffix();
  const bool lower = Config::IAPIDLowerCase();
  if (data.has("defaultOfferID")) {
    defaultOfferID_ = data["defaultOfferID"].text() + suffix;
    if (lower) defaultOfferID_ = Utf8::lower(defaultOfferID_);
  }
  fillFromLocalItems();
  if (std::ranges::all_of(LISTS, [&](const auto& list) { return data[list.key].list().empty(); })) return;
  items_.clear();
  for (const auto& list : LISTS) {
    for (const auto& entry : data[list.key].list()) {
      if (entry["value"].integer(1) <= 0) {  // nobody may pay for nothing
        Logger::logToFile("[ShopItems]", "none of it is sold", entry.json());
        continue;
      }
      auto item = getPurchaseByID(PurchaseVO::storeID(entry, list.group, suffix, lower));
      if (item) {  // listed twice: the later list counts
        item->updateByObject(entry, suffix, lower);
        item->group = list.group;
      } else {
        item = PurchaseVO::getFromBackendObj(entry, list.group, suffix, lower);
        items_.push_back(item);
      }
      if (item->type != BonusEnum::PTad && !contains(itemIDs_, item->id)) itemIDs_.push_back(item->id);
    }
  }
  for (const auto& item : items_) {
    std::erase_if(offered_, [&](const PurchasePtr& former) { return former->id == item->id; });
    offered_.push_back(item);
  }
}

void ShopItems::updateItems(const Value& products) {
  if (itemIDs_.empty()) return;  // the store was asked about nothing, so it has said nothing
  std::vector<std::string> known;
  for (const auto& product : products.list()) {
    const std::string id = product["id"].text();
    if (!contains(itemIDs_, id)) continue;
    known.push_back(id);
    if (const auto item = getPurchaseByID(id)) {
      item->name = product["name"].text();
      item->price = product["pricing"].text();
      item->description = product["description"].text();
    } else {
      Logger::logToFile("[ShopItems]", "update item fail", id);
    }
  }
  std::erase_if(itemIDs_, [&](const std::string& id) { return !contains(known, id); });
  std::erase_if(items_, [&](const PurchasePtr& item) {
    return item->type != BonusEnum::PTad && !contains(known, item->id);
  });
  save();
}

PurchasePtr ShopItems::find(const Items& items, const std::string& id) {
  const auto found = std::ranges::find(items, id, [](const PurchasePtr& item) { return item->id; });
  return found == items.end() ? nullptr : *found;
}

PurchasePtr ShopItems::everOffered(const std::string& id) const {
  for (const auto& items : {items_, offered_, packaged()})
    if (const auto item = find(items, id)) return item;
  return nullptr;
}

PurchasePtr ShopItems::getPurchaseByType(int bonusType, int group) const {
  const auto found = std::ranges::find_if(items_, [&](const PurchasePtr& item) {
    return item->bonusType == bonusType && (group == -1 || item->group == group);
  });
  return found == items_.end() ? nullptr : *found;
}

PurchasePtr ShopItems::getCreditsWithMinCount() const {
  return best(items_, std::less(), [](const auto& item) { return item.type == BonusEnum::PTdefault; });
}

PurchasePtr ShopItems::getCreditPurchaseByValue(int value) const {
  const auto enough = best(items_, std::less(), [&](const auto& item) { return item.count >= value; });
  return enough ? enough : best(items_, std::greater(), [](const auto&) { return true; });
}

}  // namespace quorbel
