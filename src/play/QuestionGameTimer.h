#pragma once

#include "core/AbstractModel.h"
#include "stage/Animatable.h"

namespace quorbel {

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
  void onPause(const Notification& note);
  void tick();
  void freeze();
  void goOn();
  void count(double elapsed);

  double _questionTimeHelper = 0, _oldTimer = 0, _questionDelayTimer = 0;  // milliseconds
  bool _inDelay = false, _alreadyWasDelayDuringThisQuestion = false;
};

}  // namespace quorbel
