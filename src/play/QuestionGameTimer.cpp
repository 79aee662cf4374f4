/*
 * Counts seconds down by the system's uptime, not by the frame length it is given. While the timer
 * is on the stage's clock, the time since the last frame goes either to the waiting time or to
 * count(), which takes off whole seconds and sends the note. Pause notes switch between waiting,
 * standing still and counting.
 */
#include "play/QuestionGameTimer.h"

#include <algorithm>

#include "core/Constants.h"
#include "core/Game.h"
#include "core/SoundEnum.h"
#include "device/Clock.h"
#include "notes/GameNotes.h"
#include "notes/ShopNotes.h"
#include "stage/Stage.h"
#include "tutorial/Tutorial.h"

namespace quorbel {

using PauseNote = PauseGameForTokensPurchaseNote;

void QuestionGameTimer::build() { listen(&QuestionGameTimer::onPause); }

void QuestionGameTimer::tick() { sendNotification(QuestionTimerNote(questionTime)); }

void QuestionGameTimer::reset() {
  // In any other mode the seconds left carry over to the next question.
  if (mode == MODE_DEFUALT) questionTime = startTimerValue;
  tick();
  _alreadyWasDelayDuringThisQuestion = false;
  _oldTimer = _questionTimeHelper = 0;
}

void QuestionGameTimer::start() {
  if (Tutorial::conditions().questionTimerIsActive()) Stage::current()->clock()->add(sharedOf(this));
}

void QuestionGameTimer::stop() { Stage::current()->clock()->remove(this); }

void QuestionGameTimer::check() {
  if (questionTime == 0) tick();
}

void QuestionGameTimer::advanceTime(double) {
  const double now = double(Clock::uptime());
  const double elapsed = _oldTimer == 0 ? 0 : now - _oldTimer;
  _oldTimer = now;
  if (!_inDelay) return count(elapsed);

  _questionDelayTimer += elapsed;
  const double over = _questionDelayTimer - Constants::QUESTION_TIMER_DELAY_TIME;
  if (over <= 0) return;
  _inDelay = false;
  _oldTimer = now - over;  // what lies beyond the pause counts at the next frame
  Game::fxSound().resume(SoundEnum::TIK_TAK);
}

void QuestionGameTimer::count(double elapsed) {
  _questionTimeHelper += elapsed;
  if (_questionTimeHelper < 1000) return;
  // With 2300 ms gathered and 5 seconds left, 2 are taken off and 300 ms stay. The limit keeps
  // questionTime from falling below zero after a long gap.
  const int seconds = std::min(int(_questionTimeHelper / 1000), questionTime);
  _questionTimeHelper -= seconds * 1000;
  questionTime -= seconds;
  // Leaves the clock before the note goes out, so that a listener who starts the timer again isn't
  // undone.
  if (questionTime == 0) stop();
  tick();
}

void QuestionGameTimer::onPause(const PauseNote& note) {
  switch (note.state) {
    case PauseNote::PAUSE:
      return freeze();
    case PauseNote::STOP:
      // CONTINUE_WITHOUT_HOLDING_TIMER later counts the time since this moment; CONTINUE sets the
      // clock to 0 and so forgets it.
      _oldTimer = double(Clock::uptime());
      [[fallthrough]];
    case PauseNote::PAUSE_FOR_TUTORIAL:
      Game::fxSound().pause(SoundEnum::TIK_TAK);
      return stop();
    case PauseNote::RESET:
      _oldTimer = _questionTimeHelper = 0;
      questionTime = Constants::gameNumber(GameConst::PARAM_QUESTION_TIMER);
      tick();
      return start();
    case PauseNote::CONTINUE:
      _oldTimer = 0;
      return goOn();
    case PauseNote::CONTINUE_WITHOUT_HOLDING_TIMER:
      return goOn();
  }
}

void QuestionGameTimer::freeze() {
  // A second pause in the same question is ignored: the time runs on.
  if (_alreadyWasDelayDuringThisQuestion) return;
  _alreadyWasDelayDuringThisQuestion = _inDelay = true;
  _questionDelayTimer = 0;
  _oldTimer = double(Clock::uptime());
  Game::fxSound().pause(SoundEnum::TIK_TAK);
}

void QuestionGameTimer::goOn() {
  _inDelay = false;
  start();
  Game::fxSound().resume(SoundEnum::TIK_TAK);
}

}  // namespace quorbel
