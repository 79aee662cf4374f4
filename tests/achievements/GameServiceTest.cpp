// The phones' game services, driven by the events that they may raise.
#include "achievements/AchEnum.h"
#include "achievements/Achievements.h"
#include "achievements/RemoteAchievementsManager.h"
#include "core/Platform.h"
#include "notes/BadgeNotes.h"
#include "support/DeviceTest.h"

namespace quorbel {

namespace {

using Words = std::vector<std::string>;

const std::string BOOST = AchEnum::boost;

struct ScriptedService : GameService {
  Words asked;
  bool signedIn = false;
  void tell(const char* event, Report report = {}) { dispatchEvent(event, report); }
  void enter(std::vector<Item> items = {}) {
    signedIn = true;
    tell(SIGNED_IN);
    tell(LOADED, {.items = std::move(items)});
  }
  bool isSupported() const override { return true; }
  bool isSignedIn() const override { return signedIn; }
  void signIn() override { asked.push_back("sign in"); }
  void load() override { asked.push_back("load"); }
  void unlock(const std::string& id) override { asked.push_back("unlock " + id); }
  void increment(const std::string& id, int points) override { say("+", id, points); }
  void report(const std::string& id, int points) override { say("=", id, points); }
  void say(const char* how, const std::string& id, int points) {
    asked.push_back(id.substr(id.rfind('.') + 1) + " " + how + std::to_string(points));
  }
  Words heard() { return std::exchange(asked, {}); }
};

}  // namespace

class GameServiceTest : public DeviceTest {
 protected:
  void start(const char* system) {
    Platform::init(system, "");
    GameService::use(service_);
    manager().init();
    Achievements::instance();
  }
  static RemoteAchievementsManager& manager() { return RemoteAchievementsManager::getInstance(); }
  static void useBonus() { Achievements::instance().counting({AchOppEnum::CM_BONUS_APPLIED}); }
  std::shared_ptr<ScriptedService> service_ = make<ScriptedService>();
};

TEST_F(GameServiceTest, ARefusedSignInIsRespectedForAWhile) {
  start("android");
  std::vector<int> answers;
  const auto listener = make<Listener>();
  const auto ask = [&] {
    manager().signIn({listener.get(), [&](int status) { answers.push_back(status); }});
  };
  ask();
  service_->tell(GameService::SIGN_IN_FAILED, {.text = "no, thanks"});
  RemoteAchievementsManager::forget();
  Store::forgetAll();
  for (int i = 0; i < 10; ++i) ask();
  EXPECT_EQ(service_->heard(), Words{"sign in"});
  EXPECT_EQ(answers, std::vector<int>(11, RemoteAchievementsManager::CANCELLED));
  ask();
  EXPECT_EQ(service_->heard(), Words{"sign in"});
}

TEST_F(GameServiceTest, AndroidHearsOnceOfWhatWasAddedAndAgainWhenThatWasLost) {
  start("android");
  useBonus();
  EXPECT_EQ(service_->heard(), Words{});  // nobody knows yet what is there already
  service_->enter();
  EXPECT_EQ(service_->heard(), (Words{"boost_1 +100", "boost_5 +20"}));
  useBonus();
  EXPECT_EQ(service_->heard(), Words{"boost_5 +20"});
  service_->tell(GameService::REPORTED, {.id = BOOST + "_5"});
  service_->tell(GameService::REPORT_FAILED, {.id = BOOST + "_1", .text = "network"});
  useBonus();
  EXPECT_EQ(service_->heard(), (Words{"boost_1 +100", "boost_5 +20"}));
  service_->tell(GameService::LOADED);  // it has never got those
  EXPECT_EQ(service_->heard(), (Words{"boost_1 +100", "boost_5 +20"}));
}

// The service counts in hundredths: that must neither give a badge away nor keep it back.
TEST_F(GameServiceTest, WholeStepsSurviveTheRounding) {
  start("android");
  service_->enter();
  service_->heard();
  Achievement badge({.id = "badge", .targets = {{6, 0, "s6"}, {200, 0, "s200"}}});
  badge.operation(AchOperation::SET_VALUE, 199);
  badge.reportProgress();
  EXPECT_EQ(service_->heard(), (Words{"s6 +100", "s200 +99"}));
  badge.operation(AchOperation::SET_VALUE, 0);
  badge.update({{"s6", 0.83, false}});
  EXPECT_EQ(badge.value(), 5);
}

TEST_F(GameServiceTest, IOSHearsOfTheWholeWay) {
  start("ios");
  EXPECT_EQ(service_->heard(), Words{"sign in"});
  service_->enter();
  service_->heard();
  useBonus();
  useBonus();
  EXPECT_EQ(service_->heard(), (Words{"boost_1 =100", "boost_5 =20", "boost_1 =100", "boost_5 =40"}));
}

TEST_F(GameServiceTest, WhatWasEarnedOnAnotherDeviceIsTakenOver) {
  for (const char* system : {"android", "ios"}) {
    start(system);
    service_->enter({{BOOST + "_5", 100, true}, {BOOST + "_10", 70}, {"com.another.game", 100, true}});
    service_->heard();
    useBonus();
    EXPECT_EQ(service_->heard().back(), system == std::string("ios") ? "boost_10 =80" : "boost_10 +10");
    int reached = 0, isNew = 0;
    for (const auto& vo : Achievements::instance().getOpened()) {
      if (vo->id != BOOST) continue;
      reached += vo->isReached() && vo->target == 5;
      isNew += vo->showExclam;
    }
    EXPECT_EQ(reached, 1);
    EXPECT_EQ(isNew, 1);
    RemoteAchievementsManager::forget();
    Achievements::forget();
    std::filesystem::remove_all(data_ + "/stores");
    Store::forgetAll();
  }
}

}  // namespace quorbel
