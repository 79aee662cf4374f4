/*
 * Animates the question screen's parts in and out and tells the caller when a motion is over.
 * Panel and controls come in through enter() and leave through hideUI(); both first run begin(),
 * which settles whatever was moving, then fill a pool and start it. Both pools report to one
 * handler, where leaving_ decides between onEntered() and onLeft(). moving_ holds the parts under
 * way, so that settle() can finish or remove them before their time.
 */
#include "play/question/QuestionScreenAppearController.h"

#include <algorithm>
#include <iterator>

#include "core/Constants.h"
#include "core/Game.h"
#include "core/GameTypeEnum.h"
#include "play/question/QuestionScreenModel.h"
#include "play/question/WelcomeParty.h"
#include "stage/Stage.h"
#include "stage/Tween.h"
#include "ui/motion/Verdict.h"

namespace quorbel {

namespace {

constexpr double TOGETHER = 0.2, QUICKLY = 0.1;  // seconds between two parts
constexpr double SMALL = 0.1, GONE = 0.005;

}  // namespace

void QuestionScreenAppearController::build() {
  pool_ = make<AnimationPool>();
  silentPool_ = make<AnimationPool>(nullptr, false);
  for (const auto& pool : {pool_, silentPool_})
    pool->addEventListener(AnimationPool::COMPLETE, {this, [this] {
                                                       if (leaving_)
                                                         onLeft();
                                                       else
                                                         onEntered();
                                                     }});
  // The callback is taken out before it is called, so one onInputTouched() is answered once at
  // most.
  layout_->input->addEventListener(IEngineTextField::SOFT_KEYBOARD_ACTIVATE,
                                   {this, [this] { std::exchange(inputTouched_, nullptr)(); }});
}

void QuestionScreenAppearController::container(const SpritePtr& v) {
  container_ = v;
  pool_->container(v);
  silentPool_->container(v);
}

QuestionPanel& QuestionScreenAppearController::panel() const {
  return gameType_ == GameTypeEnum::QUESTION ? *layout_->questionPanel : *layout_->questionPanelThematic;
}

// What a question is answered with. One with too few wrong answers leaves buttons without a text: they stay
// away.
QuestionScreenAppearController::Parts QuestionScreenAppearController::controlsOf(int questionState) const {
  const auto& l = *layout_;
  if (questionState == QuestionStatesEnum::PLAY_CASH) return {l.input, l.okBtn};
  if (questionState == QuestionStatesEnum::CHOOSE_ANSWER_TYPE)
    return {l.answerTypes.begin(), l.answerTypes.end()};
  Parts parts;
  const int count = questionState == QuestionStatesEnum::PLAY_DUO ? 2 : 4;
  std::copy_if(l.answers.begin(), l.answers.begin() + count, std::back_inserter(parts),
               [](const auto& answer) { return !answer->text().empty(); });
  return parts;
}

QuestionScreenAppearController::Parts QuestionScreenAppearController::partsOf(int questionState) const {
  Parts parts = controlsOf(questionState);
  parts.insert(parts.begin(), sharedOf(&panel()));
  return parts;
}

void QuestionScreenAppearController::begin(const Parts& parts) {
  // The old parts must be finished before moving_ is overwritten, or they would be forgotten
  // halfway.
  settle();
  moving_ = parts;
  for (const auto& part : moving_) layout_->putToRest(*part);
}

// The pools are cleared first so that no running motion overwrites the places given here. Parts
// that were leaving are put to rest as well, so they regain their size for the next time.
void QuestionScreenAppearController::settle() {
  pool_->clear();
  silentPool_->clear();
  for (const auto& part : moving_) {
    if (leaving_) part->removeFromParent();
    layout_->putToRest(*part);
  }
  moving_.clear();
  leaving_ = false;
}

void QuestionScreenAppearController::enter(AnimationPool& pool, const Parts& parts, double step, Done done,
                                           const std::string& state) {
  begin(parts);
  entered_ = std::move(done);
  state_ = state;
  pool.transitions = Constants::TRANSITION_GENTLE_EASY_OUT_BACK;
  pool.delay = step;
  pool.startScale = SMALL;
  for (auto part = parts.rbegin(); part != parts.rend(); ++part) {  // the last one pushed comes first
    pool.push(*part);
    // Each part grows to its own rest scale, as the layout may give them different ones.
    pool.pushEndScale(layout_->restScale(**part));
  }
  pool.start();
}

void QuestionScreenAppearController::onEntered() {
  // Settling must come before the call: entered_ may start the next entrance, which a later
  // settle() would cut short.
  settle();
  entered_(state_);
}

void QuestionScreenAppearController::hideUI(Callback<> done, int questionState) {
  const Parts parts = partsOf(questionState);
  begin(parts);
  // Set only after begin(): its settle() resets the flag, and with the flag already set it would
  // remove parts that were still coming in.
  leaving_ = true;
  left_ = std::move(done);
  pool_->transitions = "easeInBack";
  pool_->delay = QUICKLY;
  pool_->endScale = GONE;
  // Pushed from the front, the reverse of enter(), so the panel goes last.
  for (const auto& part : parts) {
    pool_->push(part);
    pool_->pushStartScale(layout_->restScale(*part));
  }
  pool_->start();
}

void QuestionScreenAppearController::hurry() {
  // Only pool_ is hurried, and parts that are leaving keep their pace.
  if (!moving_.empty() && !leaving_) pool_->forceComplete();
}

void QuestionScreenAppearController::takeMode(int answerType) {
  constexpr double GOING = 0.4, FLIGHT = 0.44;  // something moves until the answers come
  hurry();                                      // chosen before the last one had come
  const auto& icon = panel().icon();
  for (const auto& mode : layout_->answerTypes) {
    // Modes count from 1 and the buttons from 0: mode 3 is answerTypes[2]. Mode 0 has no button
    // and must not be passed.
    if (mode != layout_->answerTypes[std::size_t(answerType - 1)]) {
      shrinkAway(*mode, GOING);
      continue;
    }
    mode->stopJellyAnimation();  // as round as the icon that takes its place
    auto move = Stage::current()->clock()->tween(mode.get(), FLIGHT, "easeOutBack");
    // The icon's place is relative to the panel; adding the panel's own place turns it into one
    // among the panel's siblings, where the button moves.
    move->moveTo(panel().x() + icon.x(), panel().y() + icon.y()).scale(icon.scale());
    move->value(0, 1, [mode = mode.get()](double way) { mode->bare(way); });
  }
}

void QuestionScreenAppearController::onLeft() {
  settle();
  left_();
}

void QuestionScreenAppearController::showLogo() {
  if (logo_) return;  // the screen was left before it could go
  logo_ = layout_->MakeLogo();
  party_ = make<WelcomeParty>(logo_);
  const Rectangle box = logo_->bounds(nullptr);
  party_->place(box.centre().x, box.centre().y);
  if (auto screen = container_.lock()) screen->addChildren(party_, logo_);
}

void QuestionScreenAppearController::hideLogo(Callback<> done) {
  // Without a logo the caller goes on at once, so it needs no case of its own.
  if (!logo_) return done();
  logoLeaves_ = make<ScaleAnimation>(0.01, true, logo_->scale());
  const auto forget = [this, done] {
    // Both members are null before done runs, so a later showLogo() can build a new logo. The
    // texture is unloaded only after the logo has been removed.
    std::exchange(logo_, nullptr)->removeFromParent(true);
    std::exchange(party_, nullptr)->removeFromParent(true);
    Game::unloadTextures({"logo"});
    done();
  };
  logoLeaves_->init(logo_.get(), 0.5, "easeInBack", {this, forget});
  logoLeaves_->start();
}

void QuestionScreenAppearController::showTopBar(Done done, const std::string& state) {
  if (auto screen = container_.lock()) screen->addChild(layout_->topBar->asset());
  // Nothing moves here, so done runs before this method returns.
  done(state);
}

void QuestionScreenAppearController::showQuestionBar(Done done, const std::string& state) {
  enter(*silentPool_, {sharedOf(&panel())}, 0, std::move(done), state);
}

void QuestionScreenAppearController::showChooseAnswers(Done done, const std::string& state) {
  enter(*pool_, controlsOf(QuestionStatesEnum::CHOOSE_ANSWER_TYPE), QUICKLY, std::move(done), state);
}

void QuestionScreenAppearController::showAnswersQuestion(int count, Done done, const std::string& state) {
  enter(*pool_, controlsOf(count == 2 ? QuestionStatesEnum::PLAY_DUO : QuestionStatesEnum::PLAY_CARRE),
        QUICKLY, std::move(done), state);
}

void QuestionScreenAppearController::showCash(Done done, const std::string& state) {
  enter(*silentPool_, controlsOf(QuestionStatesEnum::PLAY_CASH), 0, std::move(done), state);
}

void QuestionScreenAppearController::showUI(const std::string& state, Done done) {
  // A state name that isn't in the model's table yields NONE, and so the panel with up to four
  // answers.
  enter(*pool_, partsOf(QuestionScreenModel::questionStateOf(state)), TOGETHER, std::move(done), state);
}

bool QuestionScreenAppearController::inputIsUntouched() const {
  return layout_->input->state() == AnswerStatesEnum::NORMAL;
}

void QuestionScreenAppearController::onInputTouched(Callback<> touched) {
  inputTouched_ = std::move(touched);
}

// Without focus the field only shows its hint, as when the tutorial still waits for the player.
void QuestionScreenAppearController::invite(bool focus) {
  const auto& input = layout_->input;
  if (input->text().empty()) input->fadeTextIn();
  if (focus) input->assigneFocus();
  input->setInitText(QuestionGameLayout::INPUT_HINT, true);
  if (focus) input->waitToChange();
}

}  // namespace quorbel
