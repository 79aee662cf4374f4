#pragma once

#include <string>
#include <vector>

#include "core/Core.h"
#include "notes/QSStatesEnum.h"
#include "play/question/IQuestionScreenShow.h"
#include "play/question/QuestionStatesEnum.h"
#include "tutorial/TutorialQuestionGameScreenController.h"

namespace quorbel {

// Leads the question screen through its states: which parts come when, and where the tutorial may speak
// first. The screen sets the states that the player causes. Each change raises "STATE_MODEL_CHANGE" with the
// state, before the state's parts come in. (The game itself is Model.)
class QuestionScreenModel : public Core {
 public:
  using TutorialPtr = std::shared_ptr<TutorialQuestionGameScreenController>;
  QuestionScreenModel(std::shared_ptr<IQuestionScreenShow> show, TutorialPtr tutorial)
      : show_(std::move(show)), tutorial_(std::move(tutorial)) {}

  // The state in which a question that is already shown is answered in this mode. With 0 the player
  // first chooses a mode.
  static const char* stateOf(int answerType);
  static int questionStateOf(const std::string& state);  // a QuestionStatesEnum

  const std::string& state() const { return state_; }  // a QSStatesEnum
  void state(const std::string& v);
  bool canUpdateDisplayList() const;  // whether the state needs other parts than the last one
  int getQuestionState() const { return questionState_; }
  void goToQuestionState(int number);  // called for every question of a game but the first

  // For how many milliseconds the verdict stays. After a wrong typed answer its correction
  // stays as long again.
  int getCompleteQuestionDelay(int gameType, int answerType, bool isAnswerRight) const;

  int gameType() const { return gameType_; }
  void gameType(int v);
  int questionNumTotal = 1;
  std::vector<std::string> answerModes;  // the AnswerTypeEnum of each question; empty: the player chooses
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
  // Calls `step` at once, or when the tutorial has spoken.
  void after(const char* hook, std::function<void()> step);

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
