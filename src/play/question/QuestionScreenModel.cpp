/*
 * Runs the question screen as a state machine driven by a table. state() looks a name up, stores
 * it, announces it and runs the row's action; the actions ask the show to bring parts in or out,
 * and several of its callbacks set the next state. Between steps the tutorial may hold the run:
 * the next step then goes to pushCallback() instead of being called. The end of a question is
 * announced from outside with QUESTION_COMPLETE and leads to COMPLETE, which sends the result as a
 * note.
 */
#include "play/question/QuestionScreenModel.h"

#include "core/AnswerTypeEnum.h"
#include "core/Constants.h"
#include "core/GameTypeEnum.h"
#include "notes/GameNotes.h"
#include "ui/ScreenModelEvent.h"

namespace quorbel {

// One row per state. A questionState of NONE means that the last one stays; rebuild is what
// canUpdateDisplayList() answers.
struct QuestionScreenModel::State {
  const char* name;
  int questionState;
  bool rebuild;
  void (QuestionScreenModel::*action)();
};

const QuestionScreenModel::State* QuestionScreenModel::find(const std::string& name) {
  using S = QSStatesEnum;
  using Q = QuestionStatesEnum;
  using M = QuestionScreenModel;
  static constexpr State STATES[] = {
      {S::APEARING, Q::NONE, true, &M::onAppearing},
      {S::APPEAR_COMPLETE, Q::NONE, false, &M::onAppeared},
      {S::SHOW_TOPBAR, Q::NONE, false, &M::showTopBar},
      {S::SHOW_QUESTION_BAR, Q::NONE, true, &M::showQuestionBar},
      {S::SHOW_CHOOSE_ANSWER, Q::CHOOSE_ANSWER_TYPE, true, &M::showChooseAnswer},
      {S::SHOW_DUO, Q::PLAY_DUO, true, &M::showAnswers},
      {S::SHOW_CARE, Q::PLAY_CARRE, true, &M::showAnswers},
      {S::SHOW_CASH, Q::PLAY_CASH, true, &M::showCash},
      {S::QUESTION_COMPLETE, Q::NONE, false, &M::onQuestionComplete},
      {S::HIDE_UI, Q::NONE, false, &M::hideUI},
      {S::COMPLETE, Q::NONE, false, &M::onComplete},
      {S::SHOW_QUESTION_BAR_AND_CHOOSE, Q::CHOOSE_ANSWER_TYPE, true, &M::showWithQuestion},
      {S::SHOW_QUESTION_BAR_AND_DUO, Q::PLAY_DUO, true, &M::showWithQuestion},
      {S::SHOW_QUESTION_BAR_AND_CARE, Q::PLAY_CARRE, true, &M::showWithQuestion},
      {S::SHOW_QUESTION_BAR_AND_CASH, Q::PLAY_CASH, true, &M::showCash}};
  for (const auto& state : STATES) {
    if (name == state.name) return &state;
  }
  return nullptr;
}

// answerType is the index itself, so it must lie between 0 and 3.
const char* QuestionScreenModel::stateOf(int answerType) {
  static constexpr const char* STATES[] = {QSStatesEnum::SHOW_CHOOSE_ANSWER, QSStatesEnum::SHOW_DUO,
                                           QSStatesEnum::SHOW_CARE, QSStatesEnum::SHOW_CASH};
  return STATES[answerType];
}

int QuestionScreenModel::questionStateOf(const std::string& state) {
  const State* known = find(state);
  return known ? known->questionState : QuestionStatesEnum::NONE;
}

void QuestionScreenModel::state(const std::string& v) {
  const std::string name = v;  // the argument may be the member that it changes
  const State* next = find(name);
  state_ = name;
  // QUESTION_COMPLETE, HIDE_UI and COMPLETE have NONE, so after a duo questionState_ is still
  // PLAY_DUO when hideUI() and onComplete() read it.
  if (next && next->questionState != QuestionStatesEnum::NONE) questionState_ = next->questionState;
  dispatchEvent(ScreenModelEvent::STATE_MODEL_CHANGE, name);
  // The action comes last because it may call state() again; the listeners have then heard of this
  // state before the next.
  if (next) (this->*next->action)();
}

bool QuestionScreenModel::canUpdateDisplayList() const {
  const State* current = find(state_);
  return current && current->rebuild;
}

void QuestionScreenModel::gameType(int v) {
  gameType_ = tutorial_->gameType = v;
  show_->gameType(v);
}

void QuestionScreenModel::after(const char* hook, std::function<void()> step) {
  if (tutorial_->hasPopupForMethod(hook))
    tutorial_->pushCallback(std::move(step));
  else
    step();
}

void QuestionScreenModel::onAppearing() {
  if (tutorial_->needShowLogo()) show_->showLogo();
  tutorial_->topBarUpdateVisibility();
}

void QuestionScreenModel::onAppeared() {
  // After a popup the method runs again and asks anew, so several popups can follow one another
  // before the top bar comes.
  if (tutorial_->hasPopupForMethod("appearCompleteHandler"))
    tutorial_->pushCallback([this] { onAppeared(); });
  else
    state(QSStatesEnum::SHOW_TOPBAR);
}

void QuestionScreenModel::showTopBar() {
  // state_ is read only when the logo is gone. If it has changed by then, onTopBar() receives the
  // other name and stops.
  show_->hideLogo({this, [this] { show_->showTopBar({this, &QuestionScreenModel::onTopBar}, state_); }});
}

void QuestionScreenModel::onTopBar(const std::string& shown) {
  if (shown != QSStatesEnum::SHOW_TOPBAR) return;
  // The next state is fixed here, before the tutorial is asked for a popup, and not when the popup
  // closes.
  after("afterShowTopBarHandler", [this, next = firstState()] { state(next); });
}

std::string QuestionScreenModel::firstState() const {
  if (tutorial_->inProgress()) return tutorial_->getDefaultState();
  return combinedState(0);
}

int QuestionScreenModel::imposedMode(std::size_t number) const {
  // Numbers beyond the list and values outside 1 to 3 leave the choice to the player: with {"2",
  // "7"}, question 0 gets 2, and questions 1 and 2 get NONE.
  const auto mode = number < answerModes.size() ? Value(answerModes[number]).integer() : 0;
  return mode > 0 && mode < 4 ? int(mode) : AnswerTypeEnum::NONE;
}

std::string QuestionScreenModel::combinedState(std::size_t number) const {
  static constexpr const char* STATES[] = {
      QSStatesEnum::SHOW_QUESTION_BAR_AND_CHOOSE, QSStatesEnum::SHOW_QUESTION_BAR_AND_DUO,
      QSStatesEnum::SHOW_QUESTION_BAR_AND_CARE, QSStatesEnum::SHOW_QUESTION_BAR_AND_CASH};
  return STATES[imposedMode(number)];
}

void QuestionScreenModel::showQuestionBar() {
  show_->showQuestionBar({this, &QuestionScreenModel::onQuestionBar}, state_);
}

void QuestionScreenModel::onQuestionBar(const std::string& shown) {
  if (shown != QSStatesEnum::SHOW_QUESTION_BAR) return;
  const std::string next = tutorial_->getStateAfterShowQuestionBar();
  // With a popup the tutorial's state wins even when answerModes has entries; without one, the
  // first entry decides.
  if (tutorial_->hasPopupForMethod("afterShowQuestionBarHandler"))
    return tutorial_->pushCallback([this, next] { state(next); });
  state(answerModes.empty() ? next : stateOf(imposedMode(0)));
}

void QuestionScreenModel::showChooseAnswer() {
  tutorialSpeaks_ = tutorial_->hasPopupForMethod("showChooseAnswerHandler");
  const auto onShown = [this] {
    if (!tutorialSpeaks_) tutorial_->showChooseAnswerCompleteHandler();
  };
  show_->showChooseAnswers({this, onShown}, state_);
}

void QuestionScreenModel::showAnswers() {
  show_->showAnswersQuestion(questionState_ == QuestionStatesEnum::PLAY_DUO ? 2 : 4, nullptr, state_);
}

void QuestionScreenModel::showWithQuestion() {
  // The guide needs as long to come as the buttons do; nobody has chosen before she speaks.
  if (state_ == QSStatesEnum::SHOW_QUESTION_BAR_AND_CHOOSE)
    tutorial_->hasPopupForMethod("showChooseAnswerHandler");
  // This hook is asked only when the parts have arrived; its answer is dropped, since no step
  // waits for it.
  show_->showUI(state_, {this, [this] { tutorial_->hasPopupForMethod("showUIHandler"); }});
}

// The player is invited to type once the field is there; if the tutorial speaks, after it has.
void QuestionScreenModel::showCash() {
  inputTouched_ = false;
  const auto onTouched = [this] {
    inputTouched_ = true;
    tutorial_->hidePopup();
  };
  // Registered before the field comes in, so a touch during the entrance is noted and onCash()
  // then doesn't invite.
  show_->onInputTouched({this, onTouched});
  tutorialSpeaks_ = tutorial_->hasPopupForMethod("showCashHandler");
  if (tutorialSpeaks_) {
    tutorial_->pushCallback([this] {
      if (show_->inputIsUntouched() && !inputTouched_) show_->invite(true);
    });
  }
  const IQuestionScreenShow::Done shown{this, &QuestionScreenModel::onCash};
  if (state_ == QSStatesEnum::SHOW_CASH)
    show_->showCash(shown, state_);
  else
    show_->showUI(state_, shown);
  // Locked while it comes in; onCash() opens it again.
  show_->inputEditable(false);
}

void QuestionScreenModel::onCash() {
  show_->inputEditable(true);
  // While the tutorial waits for the player, the hint comes without focus; the callback pushed in
  // showCash() can bring the focus later.
  if (!inputTouched_) show_->invite(!waitToUserAction());
}

void QuestionScreenModel::onQuestionComplete() {
  // A game of one question skips HIDE_UI, so hideUI() isn't called for it.
  state(questionNumTotal > 1 ? QSStatesEnum::HIDE_UI : QSStatesEnum::COMPLETE);
}

void QuestionScreenModel::hideUI() {
  show_->hideUI({this, [this] { state(QSStatesEnum::COMPLETE); }}, questionState_);
}

void QuestionScreenModel::onComplete() {
  sendNotification(QuestionCompleteNote(questionState_, answerIsRight));
}

void QuestionScreenModel::goToQuestionState(int number) {
  if (!canChangeState() || number <= 0) return;
  // With {"1", "3"}, question 1 gets SHOW_QUESTION_BAR_AND_CASH.
  state(answerModes.empty() ? firstState() : combinedState(std::size_t(number)));
}

int QuestionScreenModel::getCompleteQuestionDelay(int gameType, int answerType, bool isAnswerRight) const {
  if (gameType == GameTypeEnum::QUESTION) return Constants::DELAY_AFTER_CHECK_ANSWER_QUESTION;
  // Every type that is neither a question nor a mission counts as a duel here.
  if (gameType != GameTypeEnum::MISSION) return Constants::DELAY_AFTER_CHECK_ANSWER_DEFI;
  return answerType == AnswerTypeEnum::CASH && !isAnswerRight
             ? Constants::DELAY_AFTER_CHECK_ANSWER_MISSION_PART1_WRONG_CASH_ANSWER
             : Constants::DELAY_AFTER_CHECK_ANSWER_MISSION_PART1_OK_CASH_ANSWER;
}

}  // namespace quorbel
