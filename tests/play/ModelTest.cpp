#include "duels/DuelParams.h"
#include "play/Model.h"
#include "play/result/WinQuestionScreen.h"

#include "GameTest.h"
#include "levels/ProgressManager.h"
#include "notes/NewsNotes.h"
#include "play/TokenResult.h"
#include "shop/PurchaseManager.h"
#include "social/MultiplayerManager.h"
#include "support/ScriptedAdverts.h"

using namespace quorbel;

namespace {

using Words = std::vector<std::string>;
using Answer = AnswerTypeEnum;

// What a game looks like: the steps before its questions, so many questions, the result.
Words course(Words steps, int questions, const char* result) {
  for (int i = 0; i < questions; ++i) steps.push_back("question " + std::to_string(i));
  steps.push_back(result);
  return steps;
}

class ModelTest : public GameTest {
 protected:
  void startMission(int id) {
    auto& missions = ProgressManager::missions();
    bool known = false;
    missions.intiMissions({id}, {table_.get(), [&] { known = true; }});
    until([&] { return known; });
    missions.defineCurrentMission(missions.getMission(id), 1, 0);
  }
  void duel() { model_.preInitChampionGame(1, 0); }
  void prepareAttack(int scoreToBeat) {
    MultiplayerManager::getInstance().startDefiAttack(Model::player(),
                                                      Value::Map{{"id", 1},
                                                                 {"themes_ids", Value::List{7, 15, 24, 29}},
                                                                 {"defender_theme_id", 7},
                                                                 {"attacker_theme_id", 15},
                                                                 {"defender_id", "camille"},
                                                                 {"defender_score", scoreToBeat}});
  }
  void prepareDefence() { MultiplayerManager::getInstance().startDefiDefense(Model::player()); }

  Model& model_ = Model::instance();
};

TEST_F(ModelTest, EveryTypeOfGameIsPlayedToItsResultAndPaid) {
  startMission(1);  // three right answers out of five
  table_->modes = {Answer::CASH};
  const struct {
    std::function<void()> start;
    Words course;
    int credits;  // out of ten
  } cases[] = {
      {[&] { model_.preInitQuestionGame(1, 0, 0); },
       course({"SplashScreen", "QuestionGameScreen", "initQuestionGame"}, 1, "WinQuestionScreen"),
       10 - 1 + 1},
      {[&] { duel(); },
       course({"SplashScreen", "ThemeScreen", "QuestionGameScreen", "initChampionGame"}, 6,
              "compareScoresScreen"),
       10 + 5},
      {[&] { model_.preInitChampionGame(1, -1, true); },
       course({"SplashScreen", "ThemeScreen", "QuestionGameScreen", "initSuperChampionGame"}, 6,
              "compareScoresScreen"),
       10 + 10},
      {[&] { prepareDefence(), model_.preInitFriendGame(3); },
       course({"SplashScreen", "ThemeScreen", "QuestionGameScreen", "initFriendGame"}, 6,
              "defiDefenseResultScreen"),
       10 - 3},
      {[&] { prepareAttack(29), model_.preInitFriendGame(4); },
       course({"SplashScreen", "ThemeScreen", "QuestionGameScreen", "initFriendGame"}, 6,
              "defiAttackResultScreen"),
       10 - 3 + 5},
      {[&] { prepareAttack(30), model_.preInitFriendGame(4); },  // the defender keeps his place
       course({"SplashScreen", "ThemeScreen", "QuestionGameScreen", "initFriendGame"}, 6,
              "defiAttackResultScreen"),
       10 - 3},
      {[&] { model_.preInitMissionGame(1, 0); },
       course({"SplashScreen", "QuestionGameScreen", "InitMissionGameNote"}, 3, "WinMissionScreen"), 10},
  };
  for (const auto& game : cases) {
    EnergyManager::instance().spendEnergy(20);
    EnergyManager::instance().addFreeEnergy(10);
    EXPECT_EQ(play(game.start), game.course);
    EXPECT_EQ(credits(), game.credits) << game.course.back();
  }
  EXPECT_THROW(model_.preInitFriendGame(6), std::out_of_range);
}

TEST_F(ModelTest, ATiedDuelIsLostAndTheNextTryCosts) {
  ChampionVO& champion = *LevelManager::instance().getChampionForLevel(1, 0);
  for (auto score : {&ChampionVO::low_min_score, &ChampionVO::low_max_score, &ChampionVO::medium_min_score,
                     &ChampionVO::medium_max_score, &ChampionVO::high_min_score, &ChampionVO::high_max_score})
    champion.*score = 6;
  play([&] { duel(); });  // six DUO answers
  EXPECT_EQ(table_->screen.params.get(DuelParams::NEXT_SCREEN), "loseChampionScreen");
  EXPECT_EQ(LevelSystem::inst().getProgressForLevel(1), std::vector<int>{0});
  EXPECT_EQ(credits(), 10);

  table_->modes = {Answer::CARRE, Answer::DUO};
  play([&] { model_.replayGame(); });
  EXPECT_EQ(table_->screen.params.get(DuelParams::NEXT_SCREEN), "winChampionScreen");
  EXPECT_EQ(credits(), 10 - 3 + 5);
}

// After a special one the next page may be closed.
TEST_F(ModelTest, OnlyALevelOnTheWayOpensANewWorld) {
  struct News : Core {
    std::vector<int> opened;
    void build() override {
      listen([this](const AddLocalNewsNote& note) {
        if (note.newsType == AddLocalNewsNote::NEW_LEVEL)
          opened.push_back(int(note.newsData["levelIndex"].integer()));
      });
    }
  };
  sql("CREATE TEMP TABLE Extra AS SELECT * FROM Level WHERE id = 1");
  sql("UPDATE Extra SET id = 99, type = 1");
  sql("INSERT INTO Level SELECT * FROM Extra");
  auto& levels = LevelManager::instance();
  const int count = levels.levelsCount();
  levels.load();
  until([&] { return levels.levelsCount() > count; });
  Core::runCommand<CreateLevelSequencesCommand>();
  ASSERT_EQ(levels.getLevel(2)->type, LevelEnum::TYPE_SPECIAL);
  const auto news = make<News>();
  table_->modes = {Answer::CASH};
  for (const int position : {2, 1}) play([&] { model_.preInitChampionGame(position, -1, true); });
  EXPECT_EQ(news->opened, std::vector{1});
}

TEST_F(ModelTest, AFailedMissionCostsFromTheSecondTryOn) {
  startMission(1);
  table_->modes = {0};
  const Words lost =
      course({"SplashScreen", "QuestionGameScreen", "InitMissionGameNote"}, 5, "LoseMissionScreen");
  EXPECT_EQ(play([&] { model_.preInitMissionGame(1, 0); }), lost);
  EXPECT_EQ(credits(), 10);
  EXPECT_EQ(play([&] { model_.replayGame(); }), lost);
  EXPECT_EQ(credits(), 8);
}

TEST_F(ModelTest, TheTokenGrowsUpToItsMaximum) {
  table_->modes = {Answer::CARRE};
  for (const auto& [before, after] : {std::pair{0, 3}, {3, 5}}) {
    play([&] { model_.preInitQuestionGame(1, 0, 0); });
    const auto tokens = table_->screen.params.get(WinQuestionScreen::TOKEN_OBJ);
    EXPECT_EQ(tokens.tokensPrev.empty() ? 0 : tokens.tokensPrev[0], before);
    EXPECT_EQ(tokens.tokens, std::vector<int>{after});
    EXPECT_EQ(tokens.answerPoints, 3);
  }
}

TEST_F(ModelTest, TheNextQuestionIsForATokenThatCanStillGrow) {
  for (const int full : {1, 2, 4, 5})
    LevelSystem::inst().addToProgress(1, 0, full, LevelProgress::FULL_TOKEN);
  play([&] { model_.preInitQuestionGame(1, 0, 3); });
  for (const int next : {0, 3}) {
    play([&] { model_.nextQuestion(); });
    EXPECT_EQ(table_->screen.params.get(WinQuestionScreen::TOKEN_OBJ).index, next);
  }
}

TEST_F(ModelTest, AGameRefusedForLackOfCreditsIsTheOneThatReplayStarts) {
  play([&] { model_.preInitQuestionGame(1, 0, 0); });
  EnergyManager::instance().spendEnergy(10);
  for (const char* popup : {"MoreQuestionsButtonsPopup", "MoreQuestionsSwitchPopup"}) {
    table_->log.clear();
    if (popup == std::string("MoreQuestionsButtonsPopup"))
      model_.nextQuestion();
    else
      model_.replayGame();
    EXPECT_EQ(table_->log, Words{popup});
    model_.setSetting(Constants::SETTINGS_FULL_QUESTIONS_NOTIFICATION, false);
  }
  EnergyManager::instance().addFreeEnergy(1);
  play([&] { model_.replayGame(); });
  EXPECT_EQ(table_->screen.params.get(WinQuestionScreen::TOKEN_OBJ).index, 1);
}

TEST_F(ModelTest, AnswersAreJudgedByTheWayTheyWereGiven) {
  sql("UPDATE Question SET text = 'Dans quelle ville coule la Seine ?', good_answer = 'Paris|Lutèce|Rome "
      "II|', "
      "duo_bad_answer = 'Londres', square_bad_answers = 'Pariss|Nice'");
  table_->modes.clear();
  model_.preInitQuestionGame(1, 0, 0);
  until([&] { return !table_->log.empty() && table_->log.back() == "question 0"; });

  CheckAnswerCompleteNote verdict(false);
  table_->addVerdict(verdict);
  const struct {
    const char* answer;
    int mode;
    bool right;
    const char* cash;
    int score;
  } cases[] = {{"Paris", Answer::DUO, true, "", 1},
               {"paris", Answer::DUO, false, "", 1},
               {"Lutèce", Answer::CARRE, true, "", 4},
               {"paris", Answer::CASH, true, "Paris", 9},
               {"lutece", Answer::CASH, true, "Lutèce", 14},
               {"dans la ville de Paris", Answer::CASH, true, "Paris", 19},
               {"la ville de Londres", Answer::CASH, false, "", 19},
               {"Pariss.", Answer::CASH, false, "", 19},
               {"la Seine", Answer::CASH, false, "", 19},
               {"Londres", Answer::CASH, false, "", 19},
               {"", Answer::CASH, false, "", 19},
               {"", Answer::NONE, false, "", 19},
               {"Rome II. ", Answer::CASH, true, "Rome II", 24}};  // as dictation ends it
  for (const auto& [answer, mode, right, cash, score] : cases) {
    model_.checkPlayerAnswer(answer, mode);
    EXPECT_EQ(verdict.isRight, right) << answer << " in mode " << mode;
    EXPECT_EQ(verdict.rightCashAnswer, cash) << answer << " in mode " << mode;
    EXPECT_EQ(Model::player()->score(), score) << answer << " in mode " << mode;
  }
}

TEST_F(ModelTest, ADuelWithMissingQuestionsEndsWithItsLast) {
  sql("DELETE FROM Question WHERE type = 1 AND id IN (SELECT question_a_id FROM Quizz)");
  sql("UPDATE Question SET duo_bad_answer = '' WHERE type = 1 AND id NOT IN (SELECT question_b_id FROM Quizz "
      "UNION SELECT question_d_id FROM Quizz)");
  EXPECT_EQ(play([&] { duel(); }),
            course({"SplashScreen", "ThemeScreen", "QuestionGameScreen", "initChampionGame"}, 2,
                   "compareScoresScreen"));
}

TEST_F(ModelTest, AGameWithoutQuestionsGivesTheCreditsBackAndReturnsToTheMap) {
  sql("DELETE FROM Question");
  // What an extension has left in the gauge has no room to come back to.
  PurchaseManager::instance().setTempExtensionValue(5);
  EnergyManager::instance().setEnergyToMax();
  PurchaseManager::instance().setTempExtensionValue(0);
  const int before = credits();
  prepareDefence();
  for (const bool isDuel : {false, true}) {
    EXPECT_EQ(play([&] {
                if (isDuel)
                  model_.preInitFriendGame(3);
                else
                  model_.preInitQuestionGame(1, 0, 0);
              }),
              (Words{"SplashScreen", "MapScreen", "BottomPopupImpossible de lancer la partie."}));
    EXPECT_EQ(credits(), before);
  }
}

TEST_F(ModelTest, ASecondTapWhileTheAdvertBeforeADuelLoadsCostsNothing) {
  auto& adverts = ScriptedAdverts::install();
  prepareAttack(12);
  EnergyManager::instance().addFreeEnergy(10);
  const int before = credits();
  for (int tap = 0; tap < 2; ++tap) model_.preInitFriendGame(4);
  EXPECT_EQ(credits(), before - 3);
  play([&] { adverts.answer(true); });
  EXPECT_EQ(adverts.shown, 1);
}

TEST_F(ModelTest, AGameThatIsLeftIsOverAndDoesNotJudgeTheNext) {
  table_->modes.clear();
  const auto startAndWait = [&](std::string last) {
    table_->log.clear();
    model_.preInitQuestionGame(1, 0, 0);
    until([&] { return !table_->log.empty() && table_->log.back() == last; });
  };
  for (const char* last : {"question 0", "SplashScreen"}) {
    startAndWait(last);
    frames(1.5);
    Core::sendNotification(ShowScreenNote("MapScreen"));
    EXPECT_FALSE(model_.playing());
    table_->log.clear();
    table_->lastTick = -1;
    frames(20);
    Core::sendNotification(QuestionCompleteNote(1, true));  // its screen slides out and may still say so
    EXPECT_EQ(table_->log, Words{}) << last;
    EXPECT_EQ(table_->lastTick, -1) << last;
  }
  startAndWait("question 0");
  frames(2.5);
  EXPECT_EQ(table_->lastTick, Constants::gameNumber(GameConst::PARAM_QUESTION_TIMER) - 2);
}

TEST_F(ModelTest, SettingsStayAsThePlayerLeftThemAndNewOnesAreOn) {
  SORepository(SOEnum::SETTINGS_SO_NAME).save(Value::Map{{"settings", Value::Map{{"news", false}}}});
  const auto updated = make<PlayerSettings>();
  EXPECT_FALSE(updated->get("news"));
  EXPECT_TRUE(updated->get("music"));
  EXPECT_EQ(updated->get("showAnswers"), Config::hasTestFeature());  // never in a release
  updated->set("music", false);
  Store::forgetAll();
  const auto restarted = make<PlayerSettings>();
  EXPECT_FALSE(restarted->get("news"));
  EXPECT_FALSE(restarted->get("music"));
  EXPECT_TRUE(restarted->get("sound"));
}

}  // namespace
