#include "app/AppTest.h"
#include "app/script/StageSearch.h"
#include "core/MapParams.h"
#include "levels/level/MapChampion.h"
#include "notes/EnergyNotes.h"
#include "notes/LevelNotes.h"
#include "notes/SettingsNotes.h"
#include "shop/PurchaseManager.h"
#include "shop/wallet/EnergyManager.h"
#include "tutorial/Tutorial.h"

using namespace quorbel;

namespace {

class MapTest : public AppTest {
 protected:
  void launchMap(Params params) {
    launch();
    send(ShowScreenNote("MapScreen", std::move(params)));
  }

  // The level in the middle of the map.
  static MapChampion* level(const DisplayObject& inside) {
    auto* sprite = dynamic_cast<const Sprite*>(&inside);
    for (int i = 0; sprite && i < sprite->numChildren(); ++i) {
      const auto child = sprite->childAt(i);
      auto* found = dynamic_cast<MapChampion*>(child.get());
      if (found && found->x() == 0) return found;
      if (!found && (found = level(*child))) return found;
    }
    return nullptr;
  }
  int state() { return level(*stage_)->state(); }

  void touch(double x, double y, double to) {
    stage_->handle({.kind = WindowEvent::Kind::TouchBegan, .x = x, .y = y});
    for (int i = 1; i <= 6; ++i) {
      frames(1 / 60.0);
      stage_->handle({.kind = WindowEvent::Kind::TouchMoved, .x = x + (to - x) * i / 6, .y = y});
    }
    stage_->handle({.kind = WindowEvent::Kind::TouchEnded, .x = to, .y = y});
  }
};

// Whatever comes between while a level opens by itself: afterwards the player can go on.
TEST_F(MapTest, TouchesAlwaysComeBack) {
  launchMap({MapParams::OPEN_ACTUAL_SCREEN(true)});
  for (double after = 0.2; after < 5; after += 0.7) {
    for (const bool reset : {false, true}) {
      send(ReinitMapNote());
      send(ShowScreenNote("StartScreen"));
      frames(1);
      send(ShowScreenNote("MapScreen", {MapParams::OPEN_ACTUAL_SCREEN(true)}));
      frames(after);
      if (reset)
        send(ReinitMapNote());
      else
        send(SyncStatusNote(SyncStatusNote::STATUS_HAVE_NEW_RESULT));
      frames(6);
      ASSERT_TRUE(stage_->takesTouches()) << after << reset;
      const bool opensAnyway = !reset || after < 0.5;  // the screen is still on its way
      EXPECT_EQ(state(), opensAnyway ? MapChampion::STATE_CHAMPION : MapChampion::STATE_FRAME)
          << after << reset;
      if (opensAnyway) continue;
      touch(320, 400, 320);
      frames(4);
      EXPECT_EQ(state(), MapChampion::STATE_SUPER_CHAMPION) << after;
    }
  }
}

// Credits that come in fly to the gauge.
TEST_F(MapTest, WhoBeginsAnewIsNotGivenWhatHeHasHadBefore) {
  launch();
  const auto credits = [](int count) { return PurchaseVO::getFromObject(Value::Map{{"count", count}}); };
  PurchaseManager::instance().add(credits(20));
  PurchaseManager::instance().addLocal(credits(3));
  struct Teller : Core {
    std::vector<int> told;
    void build() override {
      listen([this](const ChangeEnergyNote& note) { told.push_back(note.value); });
    }
  };
  const auto teller = make<Teller>();
  const int free = EnergyManager::instance().currentFreeEnergy();
  send(ReinitNote());
  EXPECT_EQ(teller->told, std::vector{free + 3}) << "gifts stay, what was bought goes";
}

TEST_F(MapTest, TheWayBackAppearsWhenAnotherDeviceHasFinishedTheTutorial) {
  launch();
  auto& tutorial = Tutorial::instance();
  tutorial.begin(10);
  send(ShowScreenNote("MapScreen", {MapParams::SETUP_FOR_TUTORIAL(1)}));
  frames(2);
  EXPECT_FALSE(touchPointOf(*stage_, "Retour"));
  send(ShowScreenNote("LoseScreen"));
  frames(1);
  tutorial.sync(Value::Map{{"p", TutorialStep::COUNT_PHASES}}, false);
  send(ShowScreenNote("MapScreen"));
  frames(3);
  EXPECT_EQ(state(), MapChampion::STATE_CHAMPION);
  EXPECT_TRUE(touchPointOf(*stage_, "Retour"));
}

TEST_F(MapTest, OldNewsMayNameAPageThatIsNoMore) {
  launchMap({});
  frames(1);
  for (const auto& [page, position] : {std::pair{99, 1}, {-1, 1}, {1, 2}, {0, 1}}) {
    send(ShowScreenNote("MapScreen", {MapParams::LEVEL(page)}));
    frames(1.2);
    EXPECT_EQ(level(*stage_)->levelIndex(), position) << page;
  }
}

}  // namespace
