#include "app/AppTest.h"
#include "duels/DuelNotes.h"
#include "levels/LevelSystem.h"
#include "play/AnswerTypeEnum.h"
#include "play/GameNotes.h"
#include "play/GameTypeEnum.h"
#include "play/Model.h"
#include "play/Question.h"
#include "play/question/QuestionGameLayout.h"

using namespace quorbel;

namespace {

using Answer = AnswerTypeEnum;

// Plays on the real screens, with a finger, and knows every answer.
class PlayedGamesTest : public AppTest {
 protected:
  struct Ear : Core {
    std::string right;
    int questions = 0;
    void build() override {
      addListener(QuestionReadyNote::NAME, {this, [this](const Notification& note) {
                                              right = note.as<QuestionReadyNote>().question->good()[0];
                                              ++questions;
                                            }});
    }
  };

  void until(const char* what, std::function<bool()> reached) {
    for (int i = 0; i < 600 && !reached(); ++i) frames(0.1);
    ASSERT_TRUE(reached()) << what << "; on the screen " << ViewRegistry::currentScreen;
  }
  void tap(const DisplayObject& object) {
    const Point at = object.bounds(nullptr).centre();
    for (auto kind : {WindowEvent::Kind::TouchBegan, WindowEvent::Kind::TouchEnded}) {
      WindowEvent event{kind};
      event.x = at.x, event.y = at.y;
      stage_->handle(event);
    }
  }

  void answer(int mode, bool right) {
    const auto& parts = *QuestionGameLayout::instance();
    const auto& button = *parts.answerTypes[std::size_t(mode - 1)];
    until("the modes", [&] { return button.stage() && button.scaleX() == 1; });
    frames(1);
    tap(button);
    frames(2);
    if (mode == Answer::CASH) {
      parts.input->text(right ? ear_->right : "zut");
      return tap(*parts.okBtn);
    }
    for (const auto& proposal : parts.answers) {
      if (proposal->stage() && (proposal->text() == ear_->right) == right) return tap(*proposal);
    }
  }

  // Answers the name of the screen with the result.
  std::string play(const StartGameNote& game, int mode, bool right) {
    ear_->questions = 0;
    send(game);
    const auto over = [] {
      const std::string& screen = ViewRegistry::currentScreen;
      return screen.find("Win") == 0 || screen.find("Lose") == 0 || screen == "compareScoresScreen";
    };
    until("the start", [&] { return !over(); });
    for (int shown = 0; !over() && !HasFatalFailure();) {
      until("a question", [&] { return over() || ear_->questions > shown; });
      if (over()) break;
      shown = ear_->questions;
      if (mode != Answer::NONE) answer(mode, right);
    }
    frames(1.5);
    return ViewRegistry::currentScreen;
  }

  std::shared_ptr<Ear> ear_ = make<Ear>();
};

TEST_F(PlayedGamesTest, QuestionsAreWonAndLostInEveryWayToAnswer) {
  launch();
  const struct {
    int mode;
    bool right;
    const char* result;
    int points;
  } cases[] = {{Answer::DUO, true, "WinQuestionScreen", 1},   {Answer::DUO, false, "LoseScreen", 0},
               {Answer::CARRE, true, "WinQuestionScreen", 3}, {Answer::CASH, true, "WinQuestionScreen", 5},
               {Answer::CASH, false, "LoseScreen", 0},        {Answer::NONE, false, "LoseScreen", 0}};
  int slot = 0;
  for (const auto& c : cases) {
    EXPECT_EQ(play(StartGameNote(GameTypeEnum::QUESTION, 1, 0, slot), c.mode, c.right), c.result) << slot;
    const auto tokens = LevelSystem::inst().getProgressForChampion(1, 0);
    EXPECT_EQ(slot < int(tokens.size()) ? tokens[std::size_t(slot)] : 0, c.points) << slot;
    ++slot;
  }
}

TEST_F(PlayedGamesTest, NothingIsOfferedWhenTheTimeRunsOutOnTheWayToTheAnswers) {
  launch();
  send(StartGameNote(GameTypeEnum::QUESTION, 1, 0, 0));
  const auto& parts = *QuestionGameLayout::instance();
  const auto& cash = *parts.answerTypes[Answer::CASH - 1];
  until("the modes", [&] { return cash.stage() && cash.scaleX() == 1; });
  frames(1);
  tap(cash);
  send(QuestionTimerNote(0));
  frames(0.9);
  EXPECT_FALSE(parts.input->stage());
  until("the result", [] { return ViewRegistry::currentScreen == "LoseScreen"; });
}

TEST_F(PlayedGamesTest, ADuelTakesSixQuestionsAndATokenForEach) {
  launch();
  for (int slot = 0; slot < 6; ++slot) LevelSystem::inst().addToProgress(1, 0, slot, 3);
  EXPECT_EQ(play(StartGameNote(GameTypeEnum::CHAMPION, 1, 0), Answer::CARRE, true), "compareScoresScreen");
  EXPECT_EQ(ear_->questions, 6);
  EXPECT_EQ(Model::player()->score(), 18);
}

}  // namespace
