#include "device/Random.h"
#include "player/UserInfo.h"
#include "server/ServerTest.h"
#include "social/MultiplayerManager.h"

using namespace quorbel;

namespace {

using Queues = MultiplayerCacheRequestHelper;
constexpr int QUESTIONS = 3, FAULTS_IN = 3;

// A player whose network breaks and whose game is killed at any moment, among the people of the server.
class DuelFaultsTest : public ServerTest {
 protected:
  struct Sum {
    int coins = 0, chairs = 0, defences = 0, defended = 0;
    bool operator==(const Sum&) const = default;
  };

  void restart() {
    Store::forgetAll();
    duels_ = make<MultiplayerManager>();
  }
  static bool happens() { return Random::below(FAULTS_IN) == 0; }
  // The next request may be lost on its way, or its reply.
  void meddle() {
    if (happens()) happens() ? backend_.say("", "") : backend_.mood("", Backend::Mood::Lost);
  }
  void pause() {
    for (int i = Random::below(10); i > 0; --i) {
      EventLoop::turn();
      std::this_thread::sleep_for(std::chrono::microseconds(300));
    }
  }
  // False: the game was killed on the way.
  bool play(void (MultiplayerManager::*keep)()) {
    for (int i = 0; i < QUESTIONS; ++i) {
      if (Random::below(20) == 0) return false;
      player_->score(player_->score() + std::vector{0, 1, 3, 5}[std::size_t(Random::below(4))]);
      (*duels_.*keep)();
    }
    return true;
  }

  void defend() {
    duels_->startDefiDefense(player_);
    player_->score(0);
    duels_->currentDefi->themesIDS = THEMES;
    duels_->updateDDProgressInCache();
    const bool finished = play(&MultiplayerManager::updateDDProgressInCache);
    ++device_.defences;
    device_.defended += player_->score();
    if (finished) duels_->completeDefiDefense(player_, THEMES[0], THEMES[1], THEMES);
  }

  void attack(const Value& challenge) {
    duels_->startDefiAttack(player_, challenge);
    const bool finished = play(&MultiplayerManager::updateDAProgressInCache);
    duels_->calculateDefiAttackResult();
    const auto& duel = *duels_->currentDefi;
    device_.coins += duel.rewardCoins();
    device_.chairs += duel.rewardChairs();
    if (!finished) return;
    if (duel.isAttackerWin() || happens()) return duels_->completeDefiAttack();
    duels_->startDefiDefenseRevenge();
    player_->score(0);
    if (!play(&MultiplayerManager::updateDDProgressInCache)) return;
    ++device_.defences;
    device_.defended += player_->score();
    duels_->completeDefiDefenseRevenge(player_, THEMES[0], THEMES[1], THEMES);
  }

  void lookForADuel() {
    Value found;
    bool answered = false;
    Services::getInstance().apiWithTokenRequest("multiplayer/challenge/start", Value::Map{}, "GET",
                                                {listener_.get(), [&](const Value& reply) {
                                                   found = reply["data"];
                                                   answered = true;
                                                 }});
    ASSERT_TRUE(waitFor([&] { return answered; }));
    meddle();
    if (found["type"].integer() == 1) defend();
    if (found["challenge"].isMap()) attack(found["challenge"]);
  }

  static bool nothingWaits() {
    return Store::open(Queues::MULTIPLAYER_DD_CREATE)->get("list").isNull() &&
           Store::open(Queues::MULTIPLAYER_DA_COMPLETE)->get("list").isNull();
  }
  Sum server() {
    Records records(data_ + "/backend.db");
    const Value id = Services::getInstance().userID();
    const Value won = records.one(
        "SELECT sum(coins) AS coins, sum(chairs) AS chairs FROM Prize WHERE duel = 1 AND user = ?", {id});
    const Value kept = records.one(
        "SELECT count(*) AS number, sum(defender_score) AS points FROM Challenge WHERE defender = ?", {id});
    return {int(won["coins"].integer()), int(won["chairs"].integer()), int(kept["number"].integer()),
            int(kept["points"].integer())};
  }

  const std::vector<int> THEMES{7, 15, 24, 29};
  const std::shared_ptr<UserInfo>& player_ = UserInfo::instance();
  std::shared_ptr<MultiplayerManager> duels_;
  Sum device_;
};

TEST_F(DuelFaultsTest, WhateverBreaksDeviceAndServerCountTheSameDuels) {
  Services::getInstance().initUserID();
  ASSERT_TRUE(waitFor([] { return Services::getInstance().hasAuthToken(); }));
  player_->userID(Services::getInstance().userID());
  backend_.tell("crowd", {});
  const char* wanted = std::getenv("DUEL_RUNS");  // more of them take minutes
  const int runs = wanted ? std::atoi(wanted) : 8;
  for (int run = 0; run < runs; ++run) {
    Random::seed(std::uint64_t(run));
    restart();
    for (int duel = 0; duel < 2; ++duel) {
      lookForADuel();
      pause();
      if (happens()) restart();
      meddle();
      duels_->sendCachedRequests();  // the map
      pause();
    }
    backend_.behave();
    restart();
    ASSERT_TRUE(waitFor([&] {
      duels_->sendCachedRequests();
      return nothingWaits();
    }));
    const Sum counted = server();
    ASSERT_TRUE(counted == device_) << "run " << run << ": " << counted.coins << " " << counted.chairs << " "
                                    << counted.defences << " " << counted.defended << " on the server, "
                                    << device_.coins << " " << device_.chairs << " " << device_.defences
                                    << " " << device_.defended << " on the device";
  }
  EXPECT_GT(device_.coins, 0);
  EXPECT_GT(device_.defences, 0);
}

}  // namespace
