#pragma once

#include "core/AbstractModel.h"
#include "stage/Animatable.h"

namespace quorbel {

struct PauseGameForTokensPurchaseNote;

// The countdown of a question, or of a whole mission. Counts real seconds, also those spent in the
// background, and sends "questionTimerTick" with each change. "pauseGameNotification" holds, stops and
// restarts it.
class QuestionGameTimer : public AbstractModel, public Animatable {
 public:
  static constexpr int MODE_DEFUALT = 1;  // each question has its own time
  static constexpr int MODE_GLOBAL = 2;   // the whole game has one

  int mode = -1;
  int startTimerValue = 0, questionTime = 0;  // seconds

  bool canContinue() const { return questionTime > 0 || mode == MODE_DEFUALT; }
  void reset();  // for the next question
  void start();  // unless the tutorial wants to explain something first
  void stop();
  void check();  // sends a 0 again that nobody could act on

  void advanceTime(double seconds) override;

 protected:
  void build() override;

 private:
  void onPause(const PauseGameForTokensPurchaseNote& note);
  void tick();
  void freeze();
  void goOn();
  void count(double elapsed);

  // Milliseconds
  double _questionTimeHelper = 0;  // of the second that is passing
  double _oldTimer = 0;            // the clock at the last frame; 0: it counts from the next one on
  double _questionDelayTimer = 0;  // that the countdown has waited
  bool _inDelay = false;           // it waits: once a question
  bool _alreadyWasDelayDuringThisQuestion = false;
};

}  // namespace quorbel
