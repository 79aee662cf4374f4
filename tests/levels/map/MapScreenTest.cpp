#include "levels/map/MapScreen.h"

#include "app/AppTest.h"
#include "app/script/StageSearch.h"
#include "core/Constants.h"
#include "core/MapParams.h"
#include "core/SOEnum.h"
#include "core/SORepository.h"
#include "levels/LevelSystem.h"
#include "notes/LevelNotes.h"

namespace quorbel {
namespace {

class MapScreenTest : public AppTest {
 protected:
  void touch(WindowEvent::Kind kind, Point at) {
    WindowEvent event{kind};
    event.id = 1, event.x = at.x, event.y = at.y;
    stage_->handle(event);
    frames(1 / 60.0);
  }
  void tap(Point at) {
    for (const auto kind : {WindowEvent::Kind::TouchBegan, WindowEvent::Kind::TouchEnded}) touch(kind, at);
  }
  bool tap(const std::string& name) {
    const auto place = touchPointOf(*stage_, name);
    if (place) tap(*place);
    return place.has_value();
  }
  void win(int position) {
    for (int champion = 0; champion < 6; ++champion) {
      for (int slot = 0; slot < 6; ++slot) LevelSystem::inst().addToProgress(position, champion, slot, 5);
      LevelSystem::inst().setProgress(position, champion, 1);
    }
    LevelSystem::inst().setLevelProgress(position, 1);
  }
  static void show(const Params& params = {}) { send(ShowScreenNote(MapScreen::NAME, params)); }

  // Whether a player finds his way from here: out into the corridor and into the level before him.
  bool isAlive() {
    for (int steps = 0; steps < 3 && tap("Retour"); ++steps) frames(3);
    const std::string super = LevelSystem::inst().getLevel(2)->superChampion->name;
    const std::string first = LevelSystem::inst().getLevel(2)->champions[0]->name;
    if (!seesText(*stage_, super)) return false;
    tap(Point{320, 420});
    frames(3.5);
    return touchPointOf(*stage_, first).has_value() && touchPointOf(*stage_, "Retour").has_value();
  }
};

// News, links, results and the server come whenever they like.
TEST_F(MapScreenTest, WhateverComesInTheMiddleOfAStepThePlayerGoesOn) {
  launch();
  SORepository(SOEnum::RATE_SO_NAME).save(Value::Map{{SOEnum::RATE_SO_NAME, true}});  // no popup in between
  win(1);
  show();
  frames(1);
  const struct {
    const char* what;
    std::function<void()> begin;
  } steps[] = {
      {"the actual level opens", [] { show({MapParams::OPEN_ACTUAL_SCREEN(true)}); }},
      {"the way to the next level",
       [this] {
         LevelSystem::inst().resetProgress();
         send(ReinitMapNote());
         win(1);
         show({MapParams::OPEN_NEXT_LEVEL(true)});
       }},
  };
  const struct {
    const char* what;
    std::function<void()> come;
  } guests[] = {
      {"a page from the news", [] { show({MapParams::LEVEL(1)}); }},
      {"another account", [] { send(ReinitMapNote()); }},
      {"the title, and back by the news",
       [this] {
         send(ShowScreenNote("Profile"));
         frames(1.5);
         show({MapParams::LEVEL(1)});
       }},
      {"everything at once",
       [this] {
         send(ShowScreenNote("Profile"));
         frames(0.2);
         show({MapParams::OPEN_ACTUAL_SCREEN(true), MapParams::OPEN_NEXT_LEVEL(true),
               MapParams::OPEN_NEXT_CHAMPION(true)});
       }},
  };
  for (const auto& step : steps) {
    for (const auto& guest : guests) {
      for (const double moment : {0.1, 0.6, 1.2}) {
        send(ShowScreenNote("Profile"));
        frames(1);
        step.begin();
        frames(moment);
        guest.come();
        frames(6);
        EXPECT_TRUE(isAlive()) << step.what << ", after " << moment << ": " << guest.what;
      }
    }
  }
}

TEST_F(MapScreenTest, AFingerThatOnlyEndsOnTheChampionOpensNothing) {
  launch();
  show();
  frames(1);
  touch(WindowEvent::Kind::TouchBegan, {320, 800});
  for (const double y : {650, 500, 420}) touch(WindowEvent::Kind::TouchMoved, {320, y});
  touch(WindowEvent::Kind::TouchEnded, {320, 420});
  frames(4);
  EXPECT_FALSE(touchPointOf(*stage_, "Retour"));
}

TEST_F(MapScreenTest, ACallThatComesInNeitherTurnsThePageNorOpensTheLevel) {
  launch();
  show();
  frames(1);
  touch(WindowEvent::Kind::TouchBegan, {320, 420});
  frames(0.5);
  stage_->takeTouch(*stage_);
  frames(4);
  EXPECT_TRUE(seesText(*stage_, LevelSystem::inst().getLevel(1)->superChampion->name));
  EXPECT_FALSE(touchPointOf(*stage_, "Retour"));
}

TEST_F(MapScreenTest, AClosedLevelSaysWhyItDoesNotOpen) {
  launch();
  show({MapParams::LEVEL(1)});
  frames(2);
  tap(Point{320, 420});
  frames(1);
  EXPECT_TRUE(seesText(*stage_, Constants::CANNOT_PLAY_SC_TEXT));
  EXPECT_FALSE(touchPointOf(*stage_, "Retour"));
}

TEST_F(MapScreenTest, AFingerLiftedAfterTheMapHasLeftOpensNothing) {
  launch();
  show();
  frames(1);
  touch(WindowEvent::Kind::TouchBegan, {320, 420});
  send(ShowScreenNote("Profile"));
  frames(1);
  touch(WindowEvent::Kind::TouchEnded, {320, 420});
  show();
  frames(4);
  EXPECT_TRUE(touchPointOf(*stage_, LevelSystem::inst().getLevel(1)->champions[0]->name) == std::nullopt);
  tap(Point{320, 420});
  frames(0.1);
  send(ShowScreenNote("Profile"));  // and one that is just opening keeps its way back
  frames(0.1);
  show();
  frames(4);
  EXPECT_TRUE(touchPointOf(*stage_, "Retour"));
}

}  // namespace
}  // namespace quorbel
