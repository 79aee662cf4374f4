#pragma once

#include <string>
#include <vector>

#include "core/Core.h"
#include "notes/QSStatesEnum.h"
#include "play/question/IQuestionScreenShow.h"
#include "play/question/QuestionStatesEnum.h"
#include "tutorial/TutorialQuestionGameScreenController.h"

namespace quorbel {

// The course of a question on its screen, not to be taken for Model, which is the game: what comes when, and
// where the tutorial may speak first. The screen writes the states that the player causes. Each change raises
// "STATE_MODEL_CHANGE" with the state, before the state's parts come in.
class QuestionScreenModel : public Core {
 public:
  using TutorialPtr = std::shared_ptr<TutorialQuestionGameScreenController>;
  QuestionScreenModel(std::shared_ptr<IQuestionScreenShow> show, TutorialPtr tutorial)
      : show_(std::move(show)), tutorial_(std::move(tutorial)) {}

  // In which the question, once it is there, is answered in this mode; 0: in which the player chooses one.
  static const char* stateOf(int answerType);
  static int questionStateOf(const std::string& state);  // a QuestionStatesEnum

  const std::string& state() const { return state_; }  // a QSStatesEnum
  void state(const std::string& v);
  bool canUpdateDisplayList() const;  // the state needs other parts than the last one
  int getQuestionState() const { return questionState_; }
  void goToQuestionState(int number);  // for every question of a game but the first

  // Milliseconds that the verdict stays; a wrong typed answer and its correction have them one after the
  // other.
  int getCompleteQuestionDelay(int gameType, int answerType, bool isAnswerRight) const;

  int gameType() const { return gameType_; }
  void gameType(int v);
  int questionNumTotal = 1;
  std::vector<std::string> answerModes;  // an AnswerTypeEnum for each question; none: the player chooses
  bool answerIsRight = false;

  // What the tutorial allows
  void pushCallback(std::function<void()> call) { tutorial_->pushCallback(std::move(call)); }
  bool waitToUserAction() const { return tutorial_->waitToUserAction(); }
  bool canChangeState() const { return tutorial_->canChageState(); }
  bool usingTokensTypeForChooseAnswer() const {
    return Tutorial::conditions().usingTokensTypeForChooseAnswer();
  }

 private:
  struct State;
  static const State* find(const std::string& name);
  int imposedMode(std::size_t number) const;
  std::string combinedState(std::size_t number) const;
  std::string firstState() const;
  void after(const char* hook, std::function<void()> step);  // at once, or when the tutorial has spoken

  void onAppearing();
  void onAppeared();
  void showTopBar();
  void onTopBar(const std::string& state);
  void showQuestionBar();
  void onQuestionBar(const std::string& state);
  void showChooseAnswer();
  void showAnswers();
  void showWithQuestion();
  void showCash();
  void onCash();
  void onQuestionComplete();
  void hideUI();
  void onComplete();

  std::shared_ptr<IQuestionScreenShow> show_;
  TutorialPtr tutorial_;
  std::string state_ = QSStatesEnum::APEARING;
  int questionState_ = QuestionStatesEnum::CHOOSE_ANSWER_TYPE, gameType_ = -1;
  bool tutorialSpeaks_ = false, inputTouched_ = false;
};

}  // namespace quorbel
