/*
 * Takes the one shared Tutorial through its phases and checks what each allows, which results lead
 * on, how the server's copy is merged and what happens while the guide speaks. A test sets the
 * phase, then reports a result, a copy or a hook, and reads the phase that follows. showPopup() or
 * a hook makes the tutorial wait; popupShown() ends that wait and runs what was pushed meanwhile.
 * The instance outlives each test, so the fixture leaves it complete and with nobody waiting.
 */
#include "tutorial/Tutorial.h"

#include "core/GameTypeEnum.h"
#include "core/NavigationNotes.h"
#include "core/ViewRegistry.h"
#include "notes/TutorialNotes.h"
#include "support/StageTest.h"
#include "tutorial/BaseTutorialViewController.h"
#include "tutorial/PhaseRules.h"
#include "tutorial/TutorialMapScreenController.h"

using namespace quorbel;

namespace {

constexpr int COMPLETE = TutorialStep::COUNT_PHASES;

class TutorialTest : public StageTest {
 protected:
  Tutorial& tutorial_ = Tutorial::instance();
  std::shared_ptr<Listener> listener_ = make<Listener>();
  std::shared_ptr<EventDispatcher> owner_ = make<EventDispatcher>();

  // The forced copy can also lead back, from a later phase to an earlier one, so tests may begin
  // anywhere in any order.
  void begin(int phase) {
    tutorial_.setForceProgress(Value::Map{{"p", phase}});
    tutorial_.begin(phase);
  }
  ~TutorialTest() override {
    // A guide who still waits would hold back the callbacks of the next test, so she is sent away
    // before the phase changes.
    if (tutorial_.waitToUserAction()) tutorial_.popupShown();
    begin(COMPLETE);
  }
};

// By phase, from 0 to 27: what is allowed, and what is once the tutorial is complete.
TEST_F(TutorialTest, EachPhaseAllowsWhatItShould) {
  using C = TutorialConditions;
  // One digit for each phase and, after the space, one for the completed tutorial. The forced
  // sync, for example, has its single 1 at index 14, so it holds in phase 14 and at no other time.
  const struct {
    const char *allowed, *name;
    bool (C::*flag)() const;
  } FLAGS[] = {
      {"0000000000000010000000000000 0", "forced sync", &C::forceSyncProgress},
      {"0111111111111111111111111111 1", "logo given back", &C::needDisposeLogoTexture},
      {"0000000000000000000000111111 1", "logo's secret", &C::canActivateLogoEasterEgg},
      {"0000000000000000000000111111 1", "badges", &C::canAchievementCountingAndCheck},
      {"0000000000000000000000000011 1", "daily rewards", &C::canUseMainDailyRewardsList},
      {"0000000000000000001111111111 1", "paid questions", &C::canSpendCredits},
      {"0000000000000111111111111111 1", "answers for tokens", &C::usingTokensTypeForChooseAnswer},
      {"0000010111111011111111110111 1", "countdown", &C::questionTimerIsActive},
      {"0000000000000000000111111111 1", "credits shown", &C::energyPanelVisible},
      {"0000000000000000000111110011 1", "more popups", &C::canCheckAdditionalPopups},
      {"0000000000000000000000111111 1", "back from a champion", &C::backButtonVisibleOnChampionMap},
      {"0000000000000000000000001111 1", "back from a level", &C::backButtonVisibleOnSChampionMap},
      {"1111111111111111110000000000 0", "own page for lost questions", &C::useLoseQuestionScreenCustomFTUE},
      {"0000000000000000000000000000 1", "next level sold", &C::canShowShopPopupForOpenNextLevel},
      {"0000000000000011111111111111 1", "word of a champion", &C::canShowBottomChampionPopup},
      {"0000000000000000000000000111 1", "word of the super champion", &C::canShowBottomSuperChampionPopup},
      {"0000000000000000000111111111 1", "news button", &C::settingsNewsButtonEnabled},
      {"0000000000000000000000111111 1", "badge button", &C::settingsBadgeButtonEnabled},
      {"0000000111111111111111111111 1", "themes announced", &C::canShowNPCPopup},
  };
  auto& conditions = Tutorial::conditions();
  for (const auto& [allowed, name, flag] : FLAGS) {
    std::string seen;
    for (int phase = 0; phase <= COMPLETE; ++phase) {
      tutorial_.begin(phase);
      // Set by hand, so that the last phase is also read as one in progress. The two flags below
      // are cleared in every round, so each digit is read from the same state.
      conditions.inProgress = true;
      conditions.timerIsActive = conditions.additionalPopups = false;
      seen += (conditions.*flag)() ? '1' : '0';
    }
    // The phase is still COMPLETE here; what differs from the digit before is that the tutorial is
    // no longer in progress.
    conditions.inProgress = false;
    seen += (conditions.*flag)() ? " 1" : " 0";
    EXPECT_EQ(seen, allowed) << name;
  }
}

// Nobody has to begin again because a file is damaged.
TEST_F(TutorialTest, ThePhaseOutlivesItsRecord) {
  TutorialStep step{SORepository(SOEnum::TUTORIAL_SO_NAME)};
  step.load();
  step.phase(COMPLETE);
  // A lone brace is no valid JSON, so the record can't be read. The store must then forget what it
  // holds in memory, or load() would not have to turn to the damaged file. That the step is still
  // complete shows that the phase can be recovered without this record.
  Files::write(data_ + "/stores/tutorial%2fphase.so.json", "{");
  Store::forgetAll();
  step.load();
  EXPECT_TRUE(step.isComplete());
}

TEST_F(TutorialTest, GamesLeadOn) {
  constexpr int Q = GameTypeEnum::QUESTION, C = GameTypeEnum::CHAMPION, S = GameTypeEnum::SUPER_CHAMPION;
  // Each row is a game played in a phase and the phase after it. The index can decide: in phase 9
  // a question won at index 0 changes nothing, while index 1 leads to 10. Phase 13 waits for a
  // defeat, so there a lost game leads to 14 and a won one doesn't.
  const struct {
    int phase, gameType;
    bool won;
    int index, next;
  } GAMES[] = {{6, C, false, 0, 6},
               {6, C, true, 0, 7},
               {8, Q, true, 0, 9},
               {9, Q, true, 0, 9},
               {9, Q, true, 1, 10},
               {10, Q, true, 3, 10},
               {10, Q, true, 2, 11},
               {11, Q, true, 5, 12},
               {13, C, true, 1, 13},
               {13, C, false, 1, 14},
               {16, C, true, 1, 17},
               {19, C, true, 2, 20},
               {22, Q, true, 0, 22},
               {22, C, true, 3, 23},
               {23, C, true, 4, 23},
               {23, C, true, 5, 24},
               {24, S, false, -1, 24},
               {24, S, true, -1, 25},
               {COMPLETE, C, true, 5, COMPLETE}};
  for (const auto& game : GAMES) {
    begin(game.phase);
    tutorial_.countResultHandler(game.gameType, game.won, game.index);
    EXPECT_EQ(tutorial_.phase(), game.next) << "from " << game.phase;
  }
  // Lost and won as the script has it: {phase, player's score, champion's}
  const int SCORES[][3] = {{13, 30, 30}, {13, 12, 13}, {16, 1, 0}, {16, 9, 7}, {16, 0, 20}, {19, 9, 20}};
  // The 20 is the score that the champion would have without the script. In phase 13 he gets no
  // less than the player, 13 against 12. In phase 16 he gets less, 7 against 9, but a player with
  // 0 has nothing to be undercut and the 20 stands. Phase 19 leaves it alone.
  for (const auto& [phase, player, champion] : SCORES)
    EXPECT_EQ(PhaseRules::championScore(phase, player, 20), champion) << phase;
}

TEST_F(TutorialTest, TheServersCopyLeadsOnlyForwards) {
  const auto copy = [](Value phase) { return Value(Value::Map{{"p", std::move(phase)}, {"s", 0}}); };
  // The later phase is kept, and upload tells whether the server needs the local one. Without a
  // copy, a new player keeps his phase, and anybody else counts as complete. A phase beyond the
  // end, such as 99 or 1e300, becomes COMPLETE; a negative one or a text is passed over, and the
  // local phase is uploaded.
  const struct {
    int local;
    Value remote;
    bool isNew, upload;
    int kept;
  } CASES[] = {{0, {}, true, false, 0},
               {5, {}, true, true, 5},
               {3, {}, false, true, COMPLETE},
               {8, copy(12), false, false, 12},
               {9, copy(4), false, true, 9},
               {9, copy(9), false, false, 9},
               {8, copy(99), false, false, COMPLETE},
               {8, copy(-1), false, true, 8},
               {8, copy("x"), false, true, 8},
               {8, copy(1e300), false, false, COMPLETE}};
  for (const auto& row : CASES) {
    begin(row.local);
    // sync() records the merged phase at once, for the upload and in the store, but phase() still
    // gives the old one. With 8 here and 12 on the server, the record says 12 while the game goes
    // on in 8.
    EXPECT_EQ(tutorial_.sync(row.remote, row.isNew), row.upload) << row.remote.json();
    EXPECT_EQ(tutorial_.phase(), row.local) << "it waits until the player stands on the map";
    EXPECT_EQ(tutorial_.getUploadObject()["p"].integer(), row.kept) << row.remote.json();
    EXPECT_EQ(tutorial_.loadFrom(TutorialStep::KEY)["phase"].integer(row.local), row.kept);
  }
  // A result is left for the map: the title comes instead, in the new phase.
  begin(8);
  tutorial_.sync(copy(12), false);
  EXPECT_EQ(tutorial_.checkNextScreen("QuestionGameScreen", "MapScreen"), std::nullopt);
  // The waiting phase takes effect with this change of screen, which is why the phase is 12
  // afterwards and not before.
  EXPECT_EQ(tutorial_.checkNextScreen("WinQuestionScreen", "MapScreen"), "StartScreen");
  EXPECT_EQ(tutorial_.phase(), 12);
  // The account that the player chose is further back.
  tutorial_.begin(COMPLETE);
  // Unlike sync(), this takes an earlier phase too, and without waiting for the map. A copy whose
  // phase is null, as below, changes nothing.
  tutorial_.setForceProgress(copy(10));
  EXPECT_TRUE(Tutorial::inProgress());
  EXPECT_EQ(tutorial_.phase(), 10);
  tutorial_.setForceProgress(copy({}));
  EXPECT_EQ(tutorial_.phase(), 10);
}

TEST_F(TutorialTest, WhatWaitsForTheGuideComesOnceAndTheLastFirst) {
  const auto note = [this](const char* word) { return [this, word] { listener_->log.push_back(word); }; };
  // Nobody speaks yet, so this one runs immediately instead of being kept.
  tutorial_.pushCallback(owner_.get(), note("at once"), "0");
  tutorial_.showPopup({{.id = "FTUE-A1-01"}});
  tutorial_.pushCallback(owner_.get(), note("a"), "a");
  // Pushed three times for the same owner without a name of its own, it is kept once, so "b" is
  // logged a single time.
  for (int i = 0; i < 3; ++i) {
    tutorial_.pushCallback(owner_.get(), [this] {
      listener_->log.push_back("b");
      tutorial_.showPopup({{.id = "FTUE-A1-02"}});
      tutorial_.pushCallback(owner_.get(), [this] { listener_->log.push_back("c"); });
    });
  }
  // Runs "b" before "a", the last one first. The popup that "b" opens doesn't hold back "a", which
  // was already due, but it does hold "c" until the next popupShown().
  tutorial_.popupShown();
  EXPECT_EQ(listener_->log, (std::vector<std::string>{"at once", "b", "a"}));
  tutorial_.popupShown();
  EXPECT_EQ(listener_->log.back(), "c");
  EXPECT_FALSE(tutorial_.waitToUserAction());
}

TEST_F(TutorialTest, AHookSpeaksOnceInEachPhase) {
  begin(25);
  const auto map = make<TutorialMapScreenController>();
  int slides = 0, state = 1;
  map->levelState = [&] { return state; };
  map->holdCorridor = [] {};
  map->startAutoSlideToNextLevel = [&] { ++slides; };
  const char* hook = "closeLevelCompleteHandler";
  EXPECT_FALSE(map->hasPopupForMethod(hook)) << "the level is open";
  // With the level no longer open the hook has its popup, and the phase moves to 26 as soon as she
  // is called, not when she has finished. The message is remembered under phase 25, in which it
  // was asked for, so a second call finds nothing to say.
  state = 0;
  EXPECT_TRUE(map->hasPopupForMethod(hook));
  EXPECT_EQ(tutorial_.phase(), 26);
  EXPECT_TRUE(map->messageAlreadyShown(hook, 25));
  EXPECT_FALSE(map->hasPopupForMethod(hook));
  tutorial_.popupShown();  // somebody has sent the guide away before she came to the corridor
  EXPECT_TRUE(Tutorial::isComplete());
  EXPECT_EQ(slides, 1);
  // What was already shown is kept in the repositories, so clearing them lets the hook speak
  // again.
  tutorial_.clearRepositories();
  EXPECT_FALSE(map->messageAlreadyShown(hook, 25));
}

// The server's copy may lead from the map to the title while she speaks.
TEST_F(TutorialTest, TheGuidePointsAtNothingThatHasGone) {
  struct Level : BaseTutorialViewController {
    Level() : BaseTutorialViewController(LessonPlace::LEVEL, "level") {}
  };
  // The screen changes between the hook and popupShown(). If it is still the map, the guide goes
  // on and waits for the player once more; on the title nothing may be left waiting.
  for (const char* next : {"MapScreen", "StartScreen"}) {
    begin(12);
    const auto level = make<Level>();
    ViewRegistry::currentScreen = "MapScreen";
    EXPECT_TRUE(level->hasPopupForMethod("appearQuestionIconsHandler"));
    ViewRegistry::currentScreen = next;
    tutorial_.popupShown();
    EXPECT_EQ(tutorial_.waitToUserAction(), next == std::string("MapScreen")) << next;
    // Ends the second wait, so that the next round begins with nobody speaking.
    if (tutorial_.waitToUserAction()) tutorial_.popupShown();
  }
  // The current screen is shared by all tests, so it must not keep the name set here.
  ViewRegistry::currentScreen.clear();
}

}  // namespace
