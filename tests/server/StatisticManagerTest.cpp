#include "server/StatisticManager.h"

#include "server/ServerTest.h"

namespace quorbel {

TEST_F(ServerTest, EachPageIsMeasuredWithItsOwnFields) {
  std::mutex guard;
  std::vector<HttpServer::Request> hits;
  HttpServer collector(0, [&](const HttpServer::Request& request) {
    std::lock_guard lock(guard);
    hits.push_back(request);
    return HttpServer::Response{};
  });
  // The collection host is put together from two settings.
  const std::string rest = "0.0.1:" + std::to_string(collector.port());
  Files::write(assets_ + "/build.properties", "audience.domain=" + rest);
  Config::init();
  auto& statistics = StatisticManager::instance();
  statistics.init("127", "123456", "3");
  const struct {
    const char* page;
    int profile;
    const char *price, *fields;
  } cases[] = {
      {"JEU::Victoire", 0, "", "x1=2 x3=12 "},
      {"Jeux::Autre", 2, "", "x1=1 x2=2 "},
      {"Boutique::Achat", 1, "1.79 €", "x1=1 x2=1 roimt=1.79 "},
      {"Boutique::Achat", 0, "0,99 €", "x1=2 roimt=0 "},
      {"Boutique::Achat", 0, "gratuit", "x1=2 roimt=0 "},
  };
  statistics.challengedChampionsCount = 12;
  for (const auto& [page, profile, price, fields] : cases) {
    statistics.profileStatus = profile;
    statistics.sendTag(page, price);
    ASSERT_TRUE(waitFor([&] {
      std::lock_guard lock(guard);
      return !hits.empty();
    }));
    auto query = std::exchange(hits, {}).front().query;
    EXPECT_EQ(query["p"], page);
    std::string found;
    for (const char* key : {"x1", "x2", "x3", "roimt", "cmd", "clic"}) {
      if (query.count(key)) found += std::string(key) + "=" + query[key] + " ";
    }
    EXPECT_EQ(found, fields) << page;
  }
}

TEST(ShopStatisticsTest, NamesStepAndKind) {
  EXPECT_EQ(ShopStatistics::tag("accueil", 1), "Boutique::Achat_questions::Accueil_achat_questions");
  const auto token = std::make_shared<PurchaseVO>();
  token->group = 2, token->bonusType = 6;
  EXPECT_EQ(ShopStatistics::tag("echec", 0, token), "Boutique::Achat_jetons::Echec_achat_jetons");
  EXPECT_EQ(ShopStatistics::tag("accueil", 7) + ShopStatistics::tag("Accueil", 1), "");
}

}  // namespace quorbel
