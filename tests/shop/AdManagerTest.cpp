#include "shop/adverts/AdManager.h"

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

}  // namespace quorbel
