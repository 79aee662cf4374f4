#include "shop/store/DevelopmentStore.h"

#include <algorithm>

#include "device/Clock.h"
#include "device/Store.h"
#include "device/contains.h"
#include "shop/Shop.h"

namespace quorbel {

namespace {

constexpr const char* WORDS[] = {"succeeds", "fails", "cancelled", "late", "twice"};
constexpr const char* NAME = "developmentStore";

Value sold(const std::string& id) {
  const auto packs = ShopItems::packaged();  // large ones first
  for (const auto& item : packs) {
    if (!id.starts_with(item->id)) continue;
    const auto smaller = std::ranges::find_if(packs, [&](const auto& other) {
      return other->bonusType == item->bonusType && other->count < item->count;
    });
    const bool isDeal = id != item->id && smaller != packs.end();
    const std::string price = (isDeal ? *smaller : item)->price;
    return Value::Map{{"id", id},
                      {"name", item->name},
                      {"description", item->description},
                      {"pricing", price},
                      {"currency", price}};
  }
  return {};
}

// Scripts begin at the same moment each time, but no two purchases may have one date.
std::int64_t nextDate() {
  const auto memory = Store::open(NAME);
  const std::int64_t date = std::max(Clock::wall(), memory->get("lastDate").integer() + 1000);
  memory->save(Value::Map{{"lastDate", date}});
  return date;
}

}  // namespace

bool DevelopmentStore::plan(const std::string& word) {
  const auto found = std::find(std::begin(WORDS), std::end(WORDS), word);
  if (found == std::end(WORDS)) return false;
  next = Next(found - std::begin(WORDS));
  return true;
}

void DevelopmentStore::open() {
  Shop::otherStore = []() -> Shop::Store { return make<DevelopmentStore>(); };
}

void DevelopmentStore::build() {
  AbstractInAppPurchase::build();
  delay_ = make<DelayCall>(DELAY);
  delay_->delayClouser = {this, &DevelopmentStore::answer};
}

bool DevelopmentStore::getProducts(const IDs& ids) {
  Value::List products;
  for (const auto& id : ids)
    if (Value product = sold(id); !product.isNull()) products.push_back(std::move(product));
  dispatchEvent(InAppEvents::PRODUCTS_INFO_SUCCESS_EVENT, Value(Value::Map{{"products", products}}));
  confirmLate();
  return true;
}

bool DevelopmentStore::buy(const std::string& id) {
  begin();
  buying_ = id;
  delay_->start();
  return true;
}

void DevelopmentStore::restore() {
  begin();
  buying_.clear();
  delay_->start();
}

void DevelopmentStore::answer() {
  if (!buying_.empty()) return sell(std::exchange(buying_, ""), std::exchange(next, Next::SUCCEEDS));
  end();
  const Value owned = Store::open(NAME)->get("owned");
  dispatchEvent(InAppEvents::PURCHASES_RESTORE_SUCCESS_EVENT, Value(Value::Map{{"products", owned.list()}}));
}

void DevelopmentStore::sell(const std::string& id, Next how) {
  if (how == Next::FAILS || how == Next::CANCELLED) {
    end();
    return fail(how == Next::FAILS ? "Transaction failed:" : "Transaction canceled:", id);
  }
  const std::int64_t date = nextDate();
  const std::string order = "noorderid" + std::to_string(date);
  if (contains(nonConsumable_, id)) Store::open(NAME)->save(Value::Map{{"owned", Value::List{id}}});
  if (!open_.pay(order, id, order, date)) {
    end();
    return fail("no room", id);
  }
  if (how == Next::LATE) return activateTimer();
  end();
  report(order);
  if (how == Next::TWICE && open_.pay(order, id, order, date)) report(order);  // which is settled by now
}

void DevelopmentStore::confirmLate() {
  const Value late = open_.paid();
  for (const auto& [order, paid] : late.map()) report(order);
}

}  // namespace quorbel
