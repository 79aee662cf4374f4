#include "play/question/QuestionScreenModel.h"

#include <gmock/gmock.h>

#include "core/AnswerTypeEnum.h"
#include "core/GameTypeEnum.h"
#include "notes/GameNotes.h"
#include "support/DeviceTest.h"
#include "ui/ScreenModelEvent.h"

using namespace quorbel;
using testing::ElementsAre;

namespace {

using S = QSStatesEnum;

// Shows nothing: each thing asked for is noted, and is there at once.
struct Show : Object, IQuestionScreenShow {
  std::vector<std::string>& log;
  explicit Show(std::vector<std::string>& log) : log(log) {}

  void gameType(int) override {}
  void showLogo() override { log.push_back("logo"); }
  void hideLogo(Callback<> done) override { done(); }
  void showTopBar(Done done, const std::string& state) override { note("top bar", done, state); }
  void showQuestionBar(Done done, const std::string& state) override { note("panel", done, state); }
  void showChooseAnswers(Done done, const std::string& state) override { note("modes", done, state); }
  void showAnswersQuestion(int count, Done done, const std::string& state) override {
    note("answers " + std::to_string(count), done, state);
  }
  void showCash(Done done, const std::string& state) override { note("field", done, state); }
  void showUI(const std::string& state, Done done) override { note("panel and more", done, state); }
  void hideUI(Callback<> done, int questionState) override {
    log.push_back("hide " + std::to_string(questionState));
    done();
  }
  void inputEditable(bool) override {}
  bool inputIsUntouched() const override { return true; }
  void onInputTouched(Callback<>) override {}
  void invite(bool focus) override { log.push_back(focus ? "type!" : "hint"); }

  void note(const std::string& word, const Done& done, const std::string& state) {
    log.push_back(word);
    done(state);
  }
};

class QuestionScreenModelTest : public DeviceTest {
 protected:
  QuestionScreenModelTest() {
    model_->addEventListener(ScreenModelEvent::STATE_MODEL_CHANGE,
                             {listener_.get(), [this](const Event& event) {
                                log_.push_back(std::any_cast<std::string>(event.data));
                              }});
    listener_->listen([this](const QuestionCompleteNote& end) {
      log_.push_back("over " + std::to_string(end.questionType) + (end.isRight ? " right" : " wrong"));
    });
  }
  std::vector<std::string> after(std::initializer_list<const char*> states) {
    for (const char* state : states) model_->state(state);
    return std::exchange(log_, {});
  }
  std::vector<std::string> afterQuestion(int number) {
    model_->goToQuestionState(number);
    return std::exchange(log_, {});
  }

  struct Ear : Core {
    using Core::listen;
  };
  std::vector<std::string> log_;
  std::shared_ptr<Ear> listener_ = make<Ear>();
  std::shared_ptr<QuestionScreenModel> model_ =
      make<QuestionScreenModel>(make<Show>(log_), make<TutorialQuestionGameScreenController>());
};

TEST_F(QuestionScreenModelTest, OneQuestionKeepsItsPartsUntilTheScreenLeaves) {
  model_->gameType(GameTypeEnum::QUESTION);
  EXPECT_THAT(after({S::APEARING, S::APPEAR_COMPLETE}),
              ElementsAre(S::APEARING, S::APPEAR_COMPLETE, S::SHOW_TOPBAR, "top bar",
                          S::SHOW_QUESTION_BAR_AND_CHOOSE, "panel and more"));
  EXPECT_THAT(afterQuestion(0), ElementsAre());
  EXPECT_THAT(after({S::SHOW_CASH}), ElementsAre(S::SHOW_CASH, "field", "type!"));
  model_->answerIsRight = true;
  EXPECT_THAT(after({S::QUESTION_COMPLETE}), ElementsAre(S::QUESTION_COMPLETE, S::COMPLETE, "over 3 right"));
}

TEST_F(QuestionScreenModelTest, DuelsClearTheScreenForEachQuestion) {
  model_->gameType(GameTypeEnum::CHAMPION);
  model_->questionNumTotal = 6;
  after({S::APEARING, S::APPEAR_COMPLETE, S::SHOW_CARE});
  EXPECT_THAT(after({S::QUESTION_COMPLETE}),
              ElementsAre(S::QUESTION_COMPLETE, S::HIDE_UI, "hide 2", S::COMPLETE, "over 2 wrong"));
  EXPECT_THAT(afterQuestion(1), ElementsAre(S::SHOW_QUESTION_BAR_AND_CHOOSE, "panel and more"));
  // Nobody chose in time.
  EXPECT_THAT(after({S::QUESTION_COMPLETE}),
              ElementsAre(S::QUESTION_COMPLETE, S::HIDE_UI, "hide 0", S::COMPLETE, "over 0 wrong"));
}

TEST_F(QuestionScreenModelTest, MissionsImposeAnAnswerModeForTheQuestionsTheyList) {
  model_->gameType(GameTypeEnum::MISSION);
  model_->questionNumTotal = 4;
  model_->answerModes = {"3", "1", "2"};
  after({S::APEARING});
  after({S::APPEAR_COMPLETE});
  EXPECT_EQ(model_->state(), S::SHOW_QUESTION_BAR_AND_CASH);
  EXPECT_THAT(afterQuestion(1), ElementsAre(S::SHOW_QUESTION_BAR_AND_DUO, "panel and more"));
  EXPECT_THAT(afterQuestion(2), ElementsAre(S::SHOW_QUESTION_BAR_AND_CARE, "panel and more"));
  EXPECT_THAT(afterQuestion(3), ElementsAre(S::SHOW_QUESTION_BAR_AND_CHOOSE, "panel and more"));
}

TEST_F(QuestionScreenModelTest, VerdictsStayLongerInDuelsAndShorterInMissions) {
  const struct {
    int gameType, answerType;
    bool right;
    int delay;
  } cases[] = {{GameTypeEnum::QUESTION, AnswerTypeEnum::CASH, false, 1000},
               {GameTypeEnum::MISSION, AnswerTypeEnum::CASH, true, 200},
               {GameTypeEnum::MISSION, AnswerTypeEnum::CASH, false, 1000},
               {GameTypeEnum::MISSION, AnswerTypeEnum::NONE, false, 200},
               {GameTypeEnum::DEFI_ATTACK, AnswerTypeEnum::DUO, true, 2000}};
  for (const auto& c : cases)
    EXPECT_EQ(model_->getCompleteQuestionDelay(c.gameType, c.answerType, c.right), c.delay) << c.gameType;
}

}  // namespace
