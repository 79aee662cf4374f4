#pragma once

#include "core/AbstractModel.h"
#include "stage/Animatable.h"

namespace quorbel {

struct PauseGameForTokensPurchaseNote;

// The countdown of a question, or of a whole mission. It counts real seconds, also those that the game spends
// in the background, and sends a QuestionTimerNote with each change. A PauseGameForTokensPurchaseNote holds,
// stops or restarts it.
class QuestionGameTimer : public AbstractModel, public Animatable {
 public:
  static constexpr int MODE_DEFUALT = 1;  // each question has its own time
  static constexpr int MODE_GLOBAL = 2;   // the whole game has one countdown

  int mode = -1;
  int startTimerValue = 0, questionTime = 0;  // seconds at the start; seconds left

  bool canContinue() const { return questionTime > 0 || mode == MODE_DEFUALT; }
  void reset();  // gets ready for the next question
  void start();  // does nothing when the tutorial explains something first
  void stop();
  void check();  // sends a time-out again that nobody could act on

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
  double _questionTimeHelper = 0;  // how much of the present second has passed
  double _oldTimer = 0;            // the clock at the last frame; 0: counting begins with the next frame
  double _questionDelayTimer = 0;  // how long the countdown has waited
  bool _inDelay = false;           // the countdown waits, which it does once a question
  bool _alreadyWasDelayDuringThisQuestion = false;
};

}  // namespace quorbel
