#include "play/result/WinQuestionScreenCustomFTUE.h"

#include "core/MapParams.h"
#include "tutorial/Phase.h"
#include "tutorial/TutorialMapScreenController.h"

namespace quorbel {

namespace {

constexpr double TOKEN_DELAY = 0.8, MAP_DELAY = 0.1;  // seconds

}  // namespace

int WinQuestionScreenCustomFTUE::stateIn(int phase) {
  constexpr int STATES[] = {BRAVO_FTUE_I,   BRAVO_FTUE_0,   BRAVO_FTUE_0,  BRAVO_FTUE_I,
                            BRAVO_FTUE_I,   BRAVO_FTUE_I,   BRAVO_FTUE_0,  BRAVO_FTUE_III,
                            BRAVO_FTUE_III, BRAVO_FTUE_III, BRAVO_FTUE_III};
  return phase >= 0 && phase < int(std::size(STATES)) ? STATES[phase] : BRAVO_FTUE_DEFAULT;
}

void WinQuestionScreenCustomFTUE::initializeContent() {
  WinQuestionScreen::initializeContent();
  tutorial_ = make<TutorialWinQuestionScreenController>();
  tutorial_->returnToMap = [this] { returnToMap(); };
  tutorial_->nextQuestion = [this] {
    popIn_->leap();  // the next one takes a moment
    showNextQuestion();
  };
}

// Before the screen learns what was won: that is shown by the new phase.
void WinQuestionScreenCustomFTUE::addedToStageHandler() {
  tutorial_->appearHandler();
  WinQuestionScreen::addedToStageHandler();
}

void WinQuestionScreenCustomFTUE::tokenObj(const TokenResult& result) {
  const int phase = tutorial_->phase();
  const int shown = stateIn(phase);
  if (shown == BRAVO_FTUE_DEFAULT) return WinQuestionScreen::tokenObj(result);
  _state = shown;
  _nextButtonCallback = [this] { showNextQuestion(); };
  if (shown == BRAVO_FTUE_0) return _layout->customFTUELayout0(phase);
  if (shown == BRAVO_FTUE_I) return _layout->customFTUELayoutI(phase);
  showToken(result, TOKEN_DELAY);
  _layout->customFTUELayoutIII(phase);
}

void WinQuestionScreenCustomFTUE::returnToMap() {
  const int phase = tutorial_->phase();
  Params map;
  if (phase >= Phase::LAST_QUESTION && phase < Phase::TOKENS)  // it shows the champion to beat
    map.set(MapParams::SETUP_FOR_TUTORIAL(TutorialMapScreenController::S_BEFOR_APPEAR));
  clock()->delayCall({this, [this, map] { returnQuietly(map); }}, MAP_DELAY);
}

void WinQuestionScreenCustomFTUE::returnToMapClickHandler() {
  if (_state != BRAVO_FTUE_III) return WinQuestionScreen::returnToMapClickHandler();
  choose([this] { returnQuietly(); });
}

}  // namespace quorbel
