#include "shop/adverts/AdManager.h"

#include "device/AppLife.h"
#include "support/DeviceTest.h"
#include "support/ScriptedAdverts.h"

namespace quorbel {

struct AdManagerTest : DeviceTest {
  std::shared_ptr<Listener> player = make<Listener>();
  Callback<bool> told{player.get(), [this](bool ready) { player->log.push_back(ready ? "ready" : "none"); }};
  AdManager& manager = AdManager::instance();
};

TEST_F(AdManagerTest, WhoeverWaitsIsAnsweredAfterFifteenSeconds) {
  manager.fetchAd("ad_double", told);
  EXPECT_EQ(player->log, std::vector<std::string>{"none"}) << "no adverts on this system";

  auto& adverts = ScriptedAdverts::install();
  player->log.clear();
  manager.fetchAd("ad_double");
  pass(14000);
  manager.fetchAd("ad_reward", told);  // joins the load that runs
  EXPECT_EQ(adverts.loads, 1);
  EXPECT_TRUE(player->log.empty());
  pass(1000);
  EXPECT_EQ(player->log, std::vector<std::string>{"none"});

  adverts.answer(true);  // too late for them, in time for the next one
  manager.fetchAd("ad_reward", told);
  EXPECT_EQ(player->log, (std::vector<std::string>{"none", "ready"}));
  EXPECT_EQ(adverts.loads, 1);
}

TEST_F(AdManagerTest, ACallThatComesInDoesNotEndTheWait) {
  auto& adverts = ScriptedAdverts::install();
  manager.fetchAd("ad_reward", told);
  AppLife::inst().dispatchEvent(AppLife::DEACTIVATE);
  pass(60000);
  AppLife::inst().dispatchEvent(AppLife::ACTIVATE);
  pass(1000);
  EXPECT_TRUE(player->log.empty());
  adverts.answer(true);
  EXPECT_EQ(player->log, std::vector<std::string>{"ready"});
}

// A duel that is paid for waits, and the shop opens: both want the same advert.
TEST_F(AdManagerTest, EachOfThemIsAnsweredAndWhoLeftIsNot) {
  auto& adverts = ScriptedAdverts::install();
  adverts.staysOpen = true;
  const auto gone = make<Listener>(), shop = make<Listener>();
  manager.fetchForPlayer("ad_multiplayer", {player.get(), [&](bool ready) {
                                              told(ready);
                                              manager.showFetchedAd();
                                            }});
  manager.fetchForPlayer("ad_reward", {gone.get(), [&] { gone->log.push_back("told"); }});
  manager.fetchAd("ad_shop",
                  {shop.get(), [&](bool ready) { shop->log.push_back(ready ? "ready" : "none"); }});
  manager.clearFetchCallback(gone.get());
  adverts.answer(true);
  EXPECT_EQ(player->log, std::vector<std::string>{"ready"});
  EXPECT_EQ(gone->log, std::vector<std::string>{});
  EXPECT_EQ(shop->log, std::vector<std::string>{"none"}) << "the player is watching it";
  adverts.close();
}

}  // namespace quorbel
