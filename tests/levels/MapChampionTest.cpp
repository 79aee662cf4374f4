#include "levels/level/MapChampion.h"

#include <set>

#include "app/AppTest.h"
#include "app/script/StageSearch.h"
#include "levels/LevelSystem.h"
#include "levels/level/StartQuestionGameEvent.h"
#include "support/partIn.h"

namespace quorbel {
namespace {

class MapChampionTest : public AppTest {
 protected:
  void showLevel(int position = 1) {
    page_ = make<MapChampion>("page");
    for (const char* event : {MapChampion::CHANGE_STATE, MapChampion::CLOSE_CHAMPION_EVENT,
                              MapChampion::OPEN_NEW_CHAMPION_ANIMATION_COMPLETE,
                              StartQuestionGameEvent::START_QUESTION_GAME_EVENT})
      page_->addEventListener(event, {stage_.get(), [this](const Event& e) { heard_.push_back(e.type); }});
    stage_->addChild(page_);
    page_->setLevelIndex(position, true);
    page_->setEnabled(true);
  }
  void open(bool openActual = false) {
    page_->open();
    page_->openChampionSetup(openActual);
  }
  void meetFirstChampion() {
    launch();
    showLevel();
    open();
    frames(3);
    page_->openChampionScreen(0);
    frames(3);
  }
  void tap(const std::string& name) {
    const auto place = touchPointOf(*stage_, name);
    ASSERT_TRUE(place) << name;
    for (const auto kind : {WindowEvent::Kind::TouchBegan, WindowEvent::Kind::TouchEnded}) {
      WindowEvent event{kind};
      event.id = 1, event.x = place->x, event.y = place->y;
      stage_->handle(event);
      frames(1 / 60.0);
    }
  }
  // All six tokens, and the duel.
  void beat(int champion) {
    for (int slot = 0; slot < 6; ++slot) levels().addToProgress(1, champion, slot, 5);
    levels().setProgress(1, champion, 1);
  }
  static LevelSystem& levels() { return LevelSystem::inst(); }
  // What the player sees, popped in, by the names of champions and slots.
  int shown(const std::string& name) const { return shownIn(*page_, name); }
  using Names = std::vector<std::string>;
  Names shownOf(Names names) const {
    std::erase_if(names, [this](const auto& name) { return !shown(name); });
    return names;
  }
  static int shownIn(const Sprite& sprite, const std::string& name) {
    int count = 0;
    for (int i = 0; i < sprite.numChildren(); ++i) {
      const auto child = sprite.childAt(i);
      if (!child->visible() || child->alpha() == 0) continue;
      count += child->name() == name;
      if (auto* inner = dynamic_cast<Sprite*>(child.get())) count += shownIn(*inner, name);
    }
    return count;
  }
  std::string champion(int index) const { return levels().getLevel(1)->champions[std::size_t(index)]->name; }

  std::shared_ptr<MapChampion> page_;
  std::vector<std::string> heard_;
};

TEST_F(MapChampionTest, OpensSelectsAndClosesAtItsOwnPace) {
  launch();
  showLevel();
  open();
  frames(0.7);
  EXPECT_EQ(page_->state(), MapChampion::STATE_FRAME);
  frames(0.2);
  EXPECT_EQ(page_->state(), MapChampion::STATE_SUPER_CHAMPION);
  page_->back();  // too early
  frames(1.6);
  EXPECT_EQ(shownOf({champion(0), champion(5)}), (Names{champion(0), champion(5)}));
  EXPECT_FALSE(page_->inTransition());
  const Point besideTheFace{510, 568};
  EXPECT_NE(stage_->hitTest(besideTheFace)->name(), levels().getLevel(1)->superChampion->name);

  page_->openChampionScreen(0);
  EXPECT_EQ(page_->state(), MapChampion::STATE_CHAMPION);
  frames(0.3);
  page_->back();  // too early
  frames(1.3);
  EXPECT_EQ(page_->state(), MapChampion::STATE_CHAMPION);
  EXPECT_EQ(shownOf({"Question 1", "Question 2", champion(1)}), Names{"Question 1"});

  page_->back();
  frames(2.5);
  EXPECT_EQ(shownOf({champion(0), champion(1), "Question 1"}), (Names{champion(0), champion(1)}));
  EXPECT_EQ(heard_, (std::vector<std::string>(3, "CHANGE_STATE")));
  page_->back();
  EXPECT_EQ(heard_.back(), "closeChampionEvent");
  page_->close();
  frames(3);
  EXPECT_EQ(page_->state(), MapChampion::STATE_FRAME);
  EXPECT_EQ(shown(champion(0)), 0);
  open();
  frames(3);
  EXPECT_EQ(shown(champion(0)), 1);  // as lively as before
}

TEST_F(MapChampionTest, TheWayShinesAsFarAsThePlayerHasCome) {
  launch();
  showLevel();
  open();
  frames(3);
  EXPECT_EQ(shown("way light"), 0);
  int before = 0;
  for (int i = 0; i < 6; ++i) {
    beat(i);
    page_->update();
    frames(2.5);
    EXPECT_GT(shown("way light"), before) << i;
    before = shown("way light");
  }
  page_->openChampionScreen(1);
  frames(3);
  EXPECT_EQ(shown("way light"), before);  // six tokens
  page_->reset();
  EXPECT_EQ(shown("way light"), 0);
}

TEST_F(MapChampionTest, NobodyStandsBeforeTheSlotsOfTheOneBelow) {
  launch();
  showLevel();
  open();
  frames(3);
  page_->openChampionScreen(1);
  frames(0.52);
  const Rectangle screen{0, 0, 640, 1136};
  for (const int other : {0, 2, 3, 4, 5}) {
    const auto icon = partIn(*page_, champion(other));
    EXPECT_FALSE(icon && screen.contains(icon->toGlobal({0, 0}))) << other;
  }
}

TEST_F(MapChampionTest, QuestionsAreAwaitedAroundASelectedChampionOnly) {
  launch();
  showLevel();
  open();
  frames(1);  // before his champions have come
  EXPECT_EQ(shown("hollow's card"), 0);
  frames(2);
  page_->openChampionScreen(0);
  frames(2);
  EXPECT_EQ(shown("hollow's card"), 6);
  page_->back();
  frames(0.5);  // once the slots have left
  EXPECT_EQ(shown("hollow's card"), 0);
}

TEST_F(MapChampionTest, TheLampsTurnToWhoeverIsNext) {
  launch();
  showLevel();
  open();
  frames(3);
  for (const int next : {0, 1}) {
    const auto beam = partIn(*page_, "beam");
    ASSERT_TRUE(beam);
    const Point end = beam->toGlobal({beam->pivotX(), 1}),
                him = partIn(*page_, champion(next))->toGlobal({0, 0});
    EXPECT_NEAR(end.x, him.x, 1) << next;
    EXPECT_NEAR(end.y, him.y, 1) << next;
    beat(next);
    page_->update();
    frames(2);
  }
}

TEST_F(MapChampionTest, LightRunsAlongTheWayOnceTheDuelIsReady) {
  meetFirstChampion();
  const auto runs = [this] {
    std::set<double> seen;
    for (int i = 0; i < 6; ++i, frames(0.1)) seen.insert(partIn(*page_, "way light")->alpha());
    return seen.size() > 1;
  };
  for (int slot = 0; slot < 6; ++slot) {
    levels().addToProgress(1, 0, slot, 5);
    page_->update();
    frames(3);
    EXPECT_EQ(runs(), slot == 5) << slot;
  }
}

// A synchronisation, a reset, a game or another screen may come at any moment while the champion to play next
// opens by itself and the stage takes no touches.
TEST_F(MapChampionTest, TouchesComeBackWhateverInterruptsTheOpening) {
  launch();
  showLevel();
  const struct {
    const char* what;
    std::function<void()> interrupt;
    int slots;  // that are there in the end; -1: as far as it came
  } interruptions[] = {
      {"better results from the server", [this] { page_->update(); }, 1},
      {"a reset", [this] { page_->reset(), page_->setLevelIndex(1, true), page_->state(0); }, 0},
      {"another screen", [this] { page_->completeAppearPool(), page_->removeFromParent(); }, -1},
      {"closed by a link", [this] { page_->close(); }, 0}};
  for (const auto& [what, interrupt, slots] : interruptions) {
    for (double moment = 0.1; moment < 4.2; moment += 0.4) {
      stage_->addChild(page_);
      page_->reset();
      page_->setLevelIndex(1, true);
      page_->state(MapChampion::STATE_FRAME);
      open(true);
      frames(moment);
      interrupt();
      frames(1);
      stage_->addChild(page_);  // if it was away it goes on
      frames(4.5);
      EXPECT_TRUE(stage_->takesTouches()) << what << " after " << moment;
      EXPECT_FALSE(page_->inTransition()) << what << " after " << moment;
      if (slots >= 0) {
        EXPECT_EQ(shown("Question 1"), slots) << what << " after " << moment;
      }
    }
  }
}

TEST_F(MapChampionTest, TheNextChampionIsUnlockedAfterAWin) {
  launch();
  showLevel();
  open(true);
  frames(5);
  for (int next = 1; next <= 6; ++next) {
    ASSERT_EQ(page_->selectedChampion(), next - 1);
    beat(next - 1);
    heard_.clear();
    page_->openNextChampion();
    frames(2.4);
    EXPECT_EQ(heard_, std::vector<std::string>{"CHANGE_STATE"});  // the new one is still locked
    frames(2);
    EXPECT_EQ(heard_.back(), "openNewChampionComplete") << next;
    EXPECT_EQ(heard_.size(), 2u);
    if (next < 6) page_->openChampionScreen(next);
    frames(2);
  }
  EXPECT_EQ(levels().canPlayWithSuperChampion(1), Playable::NOW);

  page_->openChampionScreen(5);
  frames(2);
  page_->openNextChampion();
  frames(1.5);
  heard_.clear();
  page_->completeAppearPool();  // the map leaves
  EXPECT_EQ(heard_, std::vector<std::string>{"openNewChampionComplete"});
  frames(5);
  EXPECT_EQ(heard_.size(), 1u);
  EXPECT_EQ(shown(champion(2)), 1);
  page_->openNextChampion();  // nobody is selected: whoever waits for it isn't kept waiting
  EXPECT_EQ(heard_.back(), "openNewChampionComplete");
}

TEST_F(MapChampionTest, ATapOnTheNextChampionCountsWhileHeIsStillBeingUnlocked) {
  launch();
  showLevel();
  open(true);
  frames(5);
  beat(0);
  page_->openNextChampion();
  frames(3.4);
  ASSERT_TRUE(page_->inTransition());
  tap(champion(1));
  frames(2);
  EXPECT_EQ(page_->selectedChampion(), 1);
}

TEST_F(MapChampionTest, AMapThatLeavesEndsTheWaitForATapOnTheNextChampion) {
  launch();
  showLevel();
  open(true);
  frames(5);
  beat(0);
  page_->openNextChampion();
  frames(3.4);
  page_->completeAppearPool();
  page_->openChampionScreen(1);
  frames(3);
  beat(1);
  page_->openNextChampion();
  frames(3.4);
  ASSERT_TRUE(page_->inTransition());
  tap(champion(1));
  frames(2);
  EXPECT_EQ(page_->state(), MapChampion::STATE_SUPER_CHAMPION) << "nobody tapped the third";
}

TEST_F(MapChampionTest, ADuelThatBeganBeforeTheChampionsHadAppearedBringsThemAll) {
  launch();
  showLevel();
  open();
  frames(1.4);
  page_->removeFromParent();
  beat(0);
  stage_->addChild(page_);
  page_->openNextChampion();
  frames(3);
  for (int i = 0; i < 6; ++i) EXPECT_EQ(shown(champion(i)), 1) << i;
  EXPECT_FALSE(page_->inTransition());
}

TEST_F(MapChampionTest, ThePlayerMayLeaveWhileABetterTokenIsInTheAir) {
  meetFirstChampion();
  levels().addToProgress(1, 0, 0, 1);
  page_->update();
  frames(3);
  levels().addToProgress(1, 0, 0, 5);
  page_->update();
  frames(0.3);
  page_->back();
  EXPECT_EQ(page_->state(), MapChampion::STATE_SUPER_CHAMPION);
  frames(3);
  EXPECT_EQ(shown("Question 1"), 0);
  EXPECT_EQ(shown(champion(5)), 1);
}

TEST_F(MapChampionTest, AllTokensWonSinceTheLastLookArriveBeforeThePlayer) {
  meetFirstChampion();
  page_->removeFromParent();
  levels().addToProgress(1, 0, 0, 3);
  levels().addToProgress(1, 0, 1, 5);
  stage_->addChild(page_);
  const auto points = [this](const char* slot) { return partIn<MapQuestionIcon>(*page_, slot)->points(); };
  EXPECT_EQ(points("Question 1"), 0);
  EXPECT_EQ(shown("Question 2"), 0);
  page_->update();
  frames(2);
  EXPECT_EQ(points("Question 1"), 3);
  EXPECT_EQ(points("Question 2"), 5);
  EXPECT_EQ(shown("Question 3"), 1);
}

TEST_F(MapChampionTest, AMissionStandsBeforeTheSlots) {
  launch();
  int position = 1, guarded = -1;
  while (guarded < 0) {
    ++position;
    for (int i = 0; i < 6 && guarded < 0; ++i) {
      if (levels().getLevel(position)->champions[std::size_t(i)]->missionID > 0) guarded = i;
    }
  }
  showLevel(position);
  open();
  frames(3);
  page_->openChampionScreen(guarded);
  frames(5);
  EXPECT_EQ(shown("Mission"), 1);
  EXPECT_EQ(shown("Question 1"), 0);
  EXPECT_EQ(shown("hollow's card"), 0);  // nor the place of one
  ProgressManager::missions().currentMission()->progress()->progress = MissionProgressVO::ACCOMPLISHED;
  page_->update();
  frames(2);
  EXPECT_EQ(shown("Mission"), 0);
  EXPECT_EQ(shown("Question 1"), 1);
  EXPECT_EQ(shown("hollow's card"), 6);
}

}  // namespace
}  // namespace quorbel
