#include "backend/ShopDesk.h"

#include <algorithm>
#include <ctime>

#include "server/BonusEnum.h"

namespace quorbel {

namespace {

constexpr const char* COUNTS[] = {"credits", "theme_choose", "play_after_the_champion"};
constexpr int EXTENSION = 12 * 3600;  // seconds

// An id that begins with that of a packaged product is sold as a deal, see DevelopmentStore.
const char* const GOODS = R"({
  "defaultOfferID": "fr.corvinta.apps.jeux.quorbel.credit.1",
  "credits": [
    {"product_id": "fr.corvinta.apps.jeux.quorbel.advert", "value": 1, "key": "credits", "type": 2},
    {"product_id": "fr.corvinta.apps.jeux.quorbel.credit.5", "value": 1000, "key": "credits"},
    {"product_id": "fr.corvinta.apps.jeux.quorbel.credit.4", "value": 125, "key": "credits"},
    {"product_id": "fr.corvinta.apps.jeux.quorbel.credit.3", "value": 35, "key": "credits"},
    {"product_id": "fr.corvinta.apps.jeux.quorbel.credit.2", "value": 20, "key": "credits"},
    {"product_id": "fr.corvinta.apps.jeux.quorbel.credit.1", "value": 6, "key": "credits"}],
  "bonuses": [
    {"product_id": "fr.corvinta.apps.jeux.quorbel.gaugeextension.1", "value": 10, "key": "permanently_increased_limit"},
    {"product_id": "fr.corvinta.apps.jeux.quorbel.themechoose.1", "value": 3, "key": "theme_choose"},
    {"product_id": "fr.corvinta.apps.jeux.quorbel.playafterchampion.1", "value": 3, "key": "play_after_the_champion"},
    {"product_id": "fr.corvinta.apps.jeux.quorbel.sostoken.1", "value": 6, "key": "sos_jeton"},
    {"product_id": "fr.corvinta.apps.jeux.quorbel.nextlevel", "value": 1,
     "key": "possibility_to_buy_access_to_the_next_level"}],
  "promotions": [
    {"product_id": "fr.corvinta.apps.jeux.quorbel.credit.3.deal", "value": 35, "old_value": 20, "key": "credits"},
    {"product_id": "fr.corvinta.apps.jeux.quorbel.credit.2.timed", "value": 20, "old_value": 6, "key": "credits",
     "type": 1, "local_timer": 48, "expiration_date": 1798761600}]})";

}  // namespace

ShopDesk::ShopDesk(Records& records) : records_(records), goods_(Value::parse(GOODS)) {
  records_.ask(
      "CREATE TABLE IF NOT EXISTS Receipt (user INTEGER, id TEXT, details TEXT, times INTEGER,"
      " PRIMARY KEY (user, id))");
  records_.ask(
      "CREATE TABLE IF NOT EXISTS Spend (user INTEGER, id TEXT, details TEXT, times INTEGER,"
      " PRIMARY KEY (user, id))");
  for (const char* list : {"credits", "bonuses", "promotions"})
    for (const auto& item : goods_[list].list()) products_[item["product_id"].text()] = item;
}

bool ShopDesk::isFirst(const std::string& table, int user, const std::string& id, const Value& details) {
  records_.ask(
      "INSERT INTO " + table + " VALUES (?, ?, ?, 1) ON CONFLICT (user, id) DO UPDATE SET times = times + 1",
      {user, id, details});
  return records_.one("SELECT times FROM " + table + " WHERE user = ? AND id = ?", {user, id})["times"] ==
         Value(1);
}

Value ShopDesk::buy(int user, const Value& report) {
  const std::string product = report["productID"].text(), date = report["transactionDate"].text();
  const auto item = products_.find(product);
  if (item == products_.end() || date.empty()) return {};
  if (isFirst("Receipt", user, product + " " + date, report)) {
    const Value& sold = item->second;
    add(user, BonusEnum::getBonusTypeInt(sold["key"]), int(sold["value"].integer(1)));
  }
  return Value::Map{{"result", true}};
}

Value ShopDesk::spend(int user, const Value& report) {
  const int type = int(report["type"].integer(-1)), quantity = int(report["quantity"].integer());
  if (type < 0 || type > 2 || quantity <= 0 || !report.has("id")) return {};
  if (isFirst("Spend", user, report["id"].text(), report)) add(user, type, -quantity);
  return Value::Map{{"result", true}};
}

Value ShopDesk::updatePurchases(int user, const Value& reports) {
  Value::List products, spends;
  for (const auto& report : reports["productIDs"].list())
    if (!buy(user, report).isNull()) products.push_back(Value::Map{{"id", report["productID"]}});
  for (const auto& report : reports["spends"].list()) {
    const bool result = !spend(user, report).isNull();
    spends.push_back(Value::Map{{"type", report["type"]}, {"id", report["id"]}, {"result", result}});
  }
  return Value::Map{{"productIDs", products}, {"spends", spends}, {"userPurchases", purchases(user)}};
}

Value ShopDesk::purchases(int user) {
  Value held =
      Value::parse(records_.one("SELECT purchases FROM User WHERE id = ?", {user})["purchases"].text());
  const std::int64_t left = held["temp_increased_limit_end"].integer() - std::time(nullptr);
  if (left > 0) {
    held.set("temp_increased_limit_residue", left);
  } else {
    held.erase("temp_increased_limit_end");
  }
  for (const char* count : COUNTS)
    if (!held.has(count)) held.set(count, 0);
  return held;
}

void ShopDesk::add(int user, int type, int count) {
  Value held = purchases(user);
  const std::int64_t now = std::time(nullptr);
  if (type <= BonusEnum::BTplayAfterChampion) {
    held.set(COUNTS[type], std::max<std::int64_t>(held[COUNTS[type]].integer() + count, 0));
    held.set(std::string(COUNTS[type]) + "_update", now);
  } else if (type == BonusEnum::BTpermExtension) {
    held.set("perm_increased_limit", count);
  } else if (type == BonusEnum::BTtempExtension) {
    held.set("temp_increased_limit", count);
    held.set("temp_increased_limit_end",
             std::max(now, held["temp_increased_limit_end"].integer()) + EXTENSION);
  }
  if (count > 0) held.set("has_purchases", 1);
  records_.ask("UPDATE User SET purchases = ? WHERE id = ?", {held, user});
}

void ShopDesk::join(int from, int to) {
  Value given = purchases(from), held = purchases(to);
  for (const char* count : COUNTS) {
    held.set(count, held[count].integer() + given[count].integer());
    given.set(count, 0);
    for (Value* user : {&held, &given}) user->set(std::string(count) + "_update", std::time(nullptr));
  }
  for (const char* best :
       {"has_purchases", "perm_increased_limit", "temp_increased_limit", "temp_increased_limit_end"})
    if (given.has(best)) held.set(best, std::max(held[best].integer(), given[best].integer()));
  records_.ask("UPDATE User SET purchases = ? WHERE id = ?", {held, to});
  records_.ask("UPDATE User SET purchases = ? WHERE id = ?", {given, from});
  for (const char* table : {"Receipt", "Spend"})  // these have counted, whoever reports them again
    records_.ask("INSERT OR IGNORE INTO " + std::string(table) + " SELECT ?, id, details, times FROM " +
                     table + " WHERE user = ?",
                 {to, from});
}

Value ShopDesk::seen(int user) {
  Value answer;
  for (const auto& [name, table] : {std::pair("receipts", "Receipt"), std::pair("spends", "Spend")}) {
    Value::List list;
    for (const auto& row :
         records_.ask("SELECT details, times FROM " + std::string(table) + " WHERE user = ?", {user})) {
      Value entry = Value::parse(row["details"].text());
      entry.set("times", row["times"]);
      list.push_back(entry);
    }
    answer.set(name, list);
  }
  return answer;
}

}  // namespace quorbel
