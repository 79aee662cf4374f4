#include "shop/adverts/RewardingManager.h"

#include "core/Game.h"
#include "device/AppLife.h"
#include "support/DeviceTest.h"
#include "support/ScriptedAdverts.h"

namespace quorbel {

namespace {
constexpr int DAY = 24 * 3600 * 1000;
constexpr int QUESTION = RewardEnum::TYPE_MORE_QUESTIONS, MISSION = RewardEnum::TYPE_SKIP_MISSION;
}  // namespace

struct RewardingManagerTest : DeviceTest {
  std::shared_ptr<Listener> player = make<Listener>();
  ScriptedAdverts& adverts = ScriptedAdverts::install();
  RewardingManager& rewards = RewardingManager::instance();

  void ask(int use, const std::string& name) {
    rewards.showAd(AdManager::AD_REWARD, use, {player.get(), [this, name](bool watched) {
                                                 player->log.push_back(name + (watched ? " paid" : " none"));
                                               }});
  }
  void watch(int use) {
    ask(use, "");
    if (adverts.loads > adverts.shown) adverts.answer(true);
    pass(1000);
  }
};

TEST_F(RewardingManagerTest, EachUseHasItsAdvertsADay) {
  for (int i = 0; i < ScriptedAdverts::ALLOWED; ++i) {
    EXPECT_TRUE(rewards.isRewardAvailable(QUESTION));
    watch(QUESTION);
  }
  EXPECT_FALSE(rewards.isRewardAvailable(QUESTION));
  EXPECT_TRUE(rewards.isRewardAvailable(MISSION)) << "it counts for itself";
  EXPECT_FALSE(rewards.isRewardAvailable(RewardEnum::TYPE_SHOP_ADS)) << "the content has no limit for it";

  Store::forgetAll();  // the game starts again
  rewards.limits({Value::Map{{"type", RewardEnum::GROUP_COMMON}, {"time", 24}, {"count", 2}}});
  EXPECT_FALSE(rewards.isRewardAvailable(QUESTION));
  pass(DAY);
  EXPECT_TRUE(rewards.isRewardAvailable(QUESTION));
  watch(QUESTION);
  EXPECT_TRUE(rewards.isRewardAvailable(QUESTION)) << "a new day begins with its first advert";

  Adverts::use(std::make_unique<Adverts>());
  EXPECT_FALSE(rewards.isRewardAvailable(MISSION)) << "no adverts on this system";
}

TEST_F(RewardingManagerTest, OneAdvertPaysOnceHoweverOftenItIsAskedFor) {
  adverts.staysOpen = true;
  ask(QUESTION, "first tap");
  ask(QUESTION, "second tap");
  adverts.answer(false);
  pass(1000);  // it tries again
  EXPECT_EQ(adverts.loads, 2);
  adverts.answer(true);
  pass(1000);
  ask(QUESTION, "third tap");
  pass(3000);
  EXPECT_EQ(adverts.shown, 1);
  AppLife::inst().dispatchEvent(AppLife::ACTIVATE);
  EXPECT_TRUE(Game::loopSound().muted()) << "the game is silent as long as the advert is there";
  adverts.close();
  EXPECT_FALSE(Game::loopSound().muted());
  pass(3000);
  EXPECT_EQ(adverts.shown, 1);
  EXPECT_EQ(player->log, std::vector<std::string>{"third tap paid"});
}

TEST_F(RewardingManagerTest, NoneOpensOnceTheOfferHasClosed) {
  ask(QUESTION, "offer");
  rewards.stop();
  adverts.answer(true);
  pass(5000);
  EXPECT_EQ(adverts.shown, 0);
  EXPECT_EQ(player->log, std::vector<std::string>{"offer none"});
}

}  // namespace quorbel
