/*
 * Carries one answer from the choice of a mode to the verdict. clear() sets everything back for a
 * new question; then offerModes() lets the player pick a mode, and propose() or askToType() opens
 * the buttons or the field. A tap only sends MODE or ANSWER, and the listener fetches the answer
 * with take(). Two flags, modesOpen_ and answersOpen_, decide whether a tap still counts, while
 * answerType_ and chosen_ tell showVerdict() what to judge, so they must last until then.
 */
#include "play/question/AnswerArea.h"

#include <algorithm>
#include <span>

#include "core/AnswerTypeEnum.h"
#include "core/Constants.h"
#include "core/GameTypeEnum.h"
#include "play/Party.h"
#include "stage/LastTap.h"
#include "ui/motion/Verdict.h"

namespace quorbel {

namespace {

// Exactly as many as there are buttons. The right answer is always among them, and missing ones are empty.
Question::Texts proposals(const Question& question, int answerType) {
  // The lists may be longer than the row of buttons. A right answer beyond the cut changes places
  // with the first text before the list is shortened: with four buttons and the right answer at
  // index 5, it moves to index 0 and the old first text is cut off. The question needs at least
  // one good answer, as the first is read unchecked.
  const std::size_t count = answerType == AnswerTypeEnum::DUO ? 2 : 4;
  auto texts = answerType == AnswerTypeEnum::DUO ? question.duo() : question.carre();
  const auto right = std::find(texts.begin(), texts.end(), question.good()[0]);
  if (right != texts.end() && right - texts.begin() >= long(count)) std::iter_swap(right, texts.begin());
  texts.resize(count);
  return texts;
}

// Milliseconds to seconds; dividing by 1000.0 keeps the fraction even of a whole number.
constexpr double UNTIL_JUDGED = Constants::DELAY_AFTER_ANSWER / 1000.0;
constexpr double OK_GOES = 0.2, CENTRED = 0.3;  // seconds
constexpr double HOP_AT_EDGE = 0.1;             // CARRE fills the screen's width

}  // namespace

void AnswerArea::build() {
  for (const auto& mode : layout_->answerTypes) {
    // The type comes from the button's place, index 0 giving 1, so the layout must hold the
    // buttons in the order of AnswerTypeEnum.
    const int type = int(&mode - layout_->answerTypes.data()) + 1;
    const auto choose = [this, type] {
      // The flag falls before the event goes out, so a second tap sends nothing until offerModes()
      // is called again.
      if (std::exchange(modesOpen_, false)) dispatchEvent(MODE, type);
    };
    mode->addEventListener(BaseButton::CLICK, {this, choose});
  }
  for (const auto& answer : layout_->answers)
    answer->addEventListener(BaseButton::CLICK,
                             {this, [this, button = answer.get()] { onProposal(button); }});
  layout_->okBtn->addEventListener(BaseButton::CLICK, {this, &AnswerArea::onTyped});
  tick_ = make<VerdictSign>(true);
  cross_ = make<VerdictSign>(false);
  struck_ = make<StruckAnswer>();
  layout_->input->addChild(struck_);
  const auto send = [this] {
    if (!layout_->input->isEmpty()) onTyped();  // a key is soon hit by mistake
  };
  layout_->input->addEventListener(NativeInputControl::RETURN, {this, send});
  layout_->input->addEventListener(IEngineTextField::CHANGE, {this, &AnswerArea::inviteToSend});
}

// Must run before each new question: propose() and askToType() don't reset chosen_ or the looks
// that a verdict left behind. Touch isn't given back to the buttons here but when they are
// offered.
void AnswerArea::clear(int gameType) {
  gameType_ = gameType;
  answerType_ = AnswerTypeEnum::NONE;
  modesOpen_ = answersOpen_ = false;
  chosen_ = nullptr;
  tick_->removeFromParent();
  cross_->removeFromParent();
  const int resting =
      GameTypeEnum::isDuel(gameType) ? AnswerStatesEnum::TWO_PLAYERS : AnswerStatesEnum::NORMAL;
  for (const auto& mode : layout_->answerTypes) {
    LastTap::inst().costs(*mode, GameTypeEnum::isDuel(gameType));  // a token
    mode->removeFromParent();
    comeBack(*mode);
    mode->bare(0);
  }
  for (const auto& answer : layout_->answers) {
    answer->removeFromParent();
    answer->state(resting);
    answer->animated(false);
    answer->dimmed(false);
  }
  auto& input = *layout_->input;
  input.removeFromParent();
  struck_->leave();
  layout_->okBtn->removeFromParent();
  comeBack(*layout_->okBtn);
  input.clear();
  input.visible(false);
  input.editable(false);
  input.touchable(false);
  input.autoScale(false);
  input.state(resting);
}

void AnswerArea::offerModes() {
  for (const auto& mode : layout_->answerTypes) mode->touchable(true);
  modesOpen_ = true;
  layout_->initChooseAnswerType(gameType_ == GameTypeEnum::QUESTION);
}

// Turns touch on again, which take() and close() turned off. DUO fills the first two buttons only;
// the others keep their old texts.
void AnswerArea::propose(const Question& question, int answerType) {
  answerType_ = answerType;
  answersOpen_ = true;
  const auto texts = proposals(question, answerType);
  for (std::size_t i = 0; i < texts.size(); ++i) {
    layout_->answers[i]->touchable(true);
    layout_->answers[i]->text(texts[i]);
  }
  const bool isQuestion = gameType_ == GameTypeEnum::QUESTION;
  if (answerType == AnswerTypeEnum::DUO)
    layout_->initPlayDuo(isQuestion);
  else
    layout_->initPlayCarre(isQuestion);
  // Measures just the buttons in use, or an old long text on a hidden one could shrink the letters
  // of all.
  AnswerButton::inOneSize(std::span(layout_->answers).first(texts.size()));
}

void AnswerArea::askToType() {
  answerType_ = AnswerTypeEnum::CASH;
  answersOpen_ = true;
  layout_->input->visible(true);
  layout_->input->editable(true);
  layout_->input->touchable(true);
  layout_->okBtn->touchable(true);
  inviteToSend();
  layout_->initPlayCash(gameType_);
}

// With no mode chosen this gives the fourth button, as for CARRE.
const DisplayObject& AnswerArea::lowest() const {
  if (answerType_ == AnswerTypeEnum::CASH) return *layout_->input;
  return *layout_->answers[answerType_ == AnswerTypeEnum::DUO ? 1 : 3];
}

void AnswerArea::onProposal(AnswerButton* button) {
  if (!answersOpen_) return;
  // Stored before the event, because the listener may call take() at once.
  chosen_ = button;
  dispatchEvent(ANSWER);
}

void AnswerArea::onTyped() {
  if (answersOpen_) dispatchEvent(ANSWER);
}

void AnswerArea::inviteToSend() { layout_->okBtn->dimmed(layout_->input->isEmpty()); }

// In place of the hint, which must not invite any more.
void AnswerArea::explain(const char* whyNothing) {
  layout_->input->setInitText(whyNothing, true);
  layout_->input->color(0xFFFFFF);
}

std::string AnswerArea::take() {
  answersOpen_ = false;
  if (answerType_ == AnswerTypeEnum::CASH) {
    auto& input = *layout_->input;
    // The field can return its own hint as text, which counts as nothing typed.
    const std::string typed = input.text() == QuestionGameLayout::INPUT_HINT ? "" : input.text();
    input.state(AnswerStatesEnum::SELECTED);
    input.editable(false);
    layout_->centreInput(CENTRED);
    shineAround(input, UNTIL_JUDGED, Ground::DARK);
    if (typed.empty()) explain("Pas de réponse");
    layout_->okBtn->touchable(false);
    layout_->okBtn->setStateToUp();
    shrinkAway(*layout_->okBtn, OK_GOES);
    return typed;
  }
  // Nothing was tapped, for instance because time ran out; the empty string stands for no answer.
  if (!chosen_) return "";
  chosen_->state(AnswerStatesEnum::SELECTED);
  shineAround(*chosen_, UNTIL_JUDGED, Ground::DARK);
  for (const auto& answer : layout_->answers) {
    answer->touchable(false);
    if (answer.get() != chosen_) answer->dimmed(true);
  }
  return chosen_->text();
}

void AnswerArea::close() {
  // Still true only if the player hasn't picked a mode yet; just then do the mode buttons step
  // back.
  const bool modesWait = std::exchange(modesOpen_, false);
  answersOpen_ = false;
  if (layout_->input->isEmpty()) explain("Temps écoulé");
  layout_->input->hideKeyboard();
  for (const auto& mode : layout_->answerTypes) {
    mode->touchable(false);
    if (modesWait) stepBack(*mode);
  }
  for (const auto& answer : layout_->answers) {
    answer->touchable(false);
    // Without a choice chosen_ is null, which matches no button, so all of them are dimmed.
    if (answer.get() != chosen_) answer->dimmed(true);
  }
}

void AnswerArea::showVerdict(bool isRight, const std::string& rightAnswer) {
  const bool isTyped = answerType_ == AnswerTypeEnum::CASH;
  if (isTyped)
    judgeTyped(isRight, rightAnswer);
  else
    judgeChosen(isRight, rightAnswer);
}

void AnswerArea::judgeTyped(bool isRight, const std::string& rightAnswer) {
  auto& input = *layout_->input;
  // A right answer may have been typed with slips, so the field now shows the proper spelling.
  if (isRight) input.text(rightAnswer);
  input.state(isRight ? AnswerStatesEnum::RIGHT : AnswerStatesEnum::WRONG);
  if (isRight) {
    tick_->mark(input);
  } else {
    // The sign is a child of the field and needs its size before scaling: a field 300 wide at
    // scale 0.5 passes 600. For an empty field the explanation from initText() is handed over
    // beside an empty answer.
    struck_->strikeOut(input.isEmpty() ? "" : input.text(), input.initText(), input.width() / input.scaleX(),
                       input.height() / input.scaleY());
    cross_->mark(*struck_);
  }
  react(input, isRight);
}

// The right one is shown in any case.
void AnswerArea::judgeChosen(bool isRight, const std::string& rightAnswer) {
  // Null when no proposal was tapped; the loop below then still shows the right one.
  if (chosen_) {
    chosen_->state(isRight ? AnswerStatesEnum::RIGHT : AnswerStatesEnum::WRONG);
    if (!isRight) cross_->mark(*chosen_);
    react(*chosen_, isRight);
  }
  for (const auto& answer : layout_->answers) {
    // A right choice is known by its button, otherwise the right answer is sought by its text.
    // Buttons without a parent are skipped, since in DUO the unused ones may hold a matching text
    // from an earlier question.
    const bool isIt = isRight ? answer.get() == chosen_ : answer->text() == rightAnswer;
    if (!isIt || !answer->parent()) continue;
    answer->dimmed(false);
    answer->state(AnswerStatesEnum::RIGHT);
    tick_->mark(*answer);
    answer->hop(answerType_ == AnswerTypeEnum::CARRE ? HOP_AT_EDGE : Jelly::HOP);
  }
}

void AnswerArea::react(Sprite& answer, bool isRight) {
  if (!answer.parent()) return;
  // The stars depend on the points of the mode, so answerType_ must still be that of this answer.
  if (isRight)
    celebrateBehind(answer, Party::worth(Jeton::getPoints(answerType_)).stars);
  else
    shakeHead(answer);
}

// Only for a typed answer that was judged wrong: the field takes the right text and the struck one
// comes off it.
void AnswerArea::correct(const std::string& rightAnswer) {
  layout_->input->text(rightAnswer);
  layout_->input->state(AnswerStatesEnum::RIGHT);
  layout_->input->editable(false);
  tick_->mark(*layout_->input);
  struck_->comeOff();
}

}  // namespace quorbel
