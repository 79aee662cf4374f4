#include "shop/ShopItems.h"

#include "shop/ShopTest.h"

namespace quorbel {

namespace {

// Each word is a product of the store that answers.
Value answer(std::initializer_list<const char*> ids) {
  Value::List products;
  for (const char* id : ids)
    products.push_back(Value::Map{{"id", id}, {"name", "N"}, {"description", "D"}, {"pricing", "2 EUR"}});
  return products;
}

std::string list(const ShopItems& shop) {
  std::string ids;
  for (const auto& item : shop.items()) ids += item->id + " ";
  return ids;
}

const Value GOODS = Value::parse(R"({
  "credits": [{"product_id": "c1", "value": 5, "key": "credits"}, {"product_id": "c2", "value": 50},
              {"product_id": "ad", "type": 2}],
  "bonuses": [{"key": "theme_choose", "is_active": "0"}],
  "promotions": [{"product_id": "c2", "value": 70, "old_value": 50}, {"product_id": "none", "value": 0}]})");

}  // namespace

struct ShopItemsTest : ShopTest {
  ShopItemsTest() { items.load(); }
  ShopItems items;
};

TEST_F(ShopItemsTest, ThePackagedCatalogueServesUntilTheServerAnswers) {
  ASSERT_EQ(items.items().size(), 10u);
  EXPECT_EQ(items.items().front()->name, "Jauge de Question Ultime");
  EXPECT_EQ(items.items().back()->price, "1 EUR");
  EXPECT_TRUE(items.itemIDs().empty());
  EXPECT_EQ(items.getCreditsWithMinCount()->count, 6);
  for (const auto& [need, pack] : {std::pair(30, 35), {20, 20}, {5000, 1000}})
    EXPECT_EQ(items.getCreditPurchaseByValue(need)->count, pack);

  items.updateItems(answer({}));  // the store was asked about nothing
  EXPECT_EQ(items.items().size(), 10u);
  EXPECT_TRUE(Store::open("LocalShopSO")->load().map().empty());
}

TEST_F(ShopItemsTest, ServerAndStoreDecideTogether) {
  items.updateItemsFromBackend(GOODS);
  EXPECT_EQ(list(items), "c1 c2 ad 2. ");
  const auto deal = items.getPurchaseByID("c2");
  EXPECT_EQ(std::tuple(deal->group, deal->count, deal->oldCount), std::tuple(BonusEnum::BGpromo, 70, 50));
  EXPECT_FALSE(items.getPurchaseByType(BonusEnum::BTthemeChoose)->isActive);
  EXPECT_EQ(items.itemIDs(), (std::vector<std::string>{"c1", "c2", "2."}));

  items.updateItems(answer({"c2", "foreign"}));
  EXPECT_EQ(list(items), "c2 ad ");
  EXPECT_EQ(deal->price, "2 EUR");
  EXPECT_EQ(items.everOffered("c1")->count, 5) << "somebody may have paid for it";

  ShopItems next;
  next.load();
  EXPECT_EQ(list(next), "c2 ad ");
  next.updateItemsFromBackend(Value::parse(R"({"credits": []})"));
  EXPECT_EQ(list(next), "c2 ad ");
}

}  // namespace quorbel
