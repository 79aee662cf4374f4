#include "play/QuestionGameTimer.h"

#include "core/Constants.h"
#include "notes/GameNotes.h"
#include "notes/ShopNotes.h"
#include "support/StageTest.h"

using namespace quorbel;

namespace {

using Ticks = std::vector<int>;
using Pause = PauseGameForTokensPurchaseNote;

struct Ear : Core {
  Ticks ticks;
  void build() override {
    listen([this](const QuestionTimerNote& note) { ticks.push_back(note.time); });
  }
};

class QuestionGameTimerTest : public StageTest {
 protected:
  QuestionGameTimerTest() {
    Constants::setGameConstants({Value::Map{{"name", GameConst::PARAM_QUESTION_TIMER}, {"value", 20}}});
    timer_->mode = QuestionGameTimer::MODE_DEFUALT;
    timer_->startTimerValue = 10;
    timer_->reset();
    timer_->start();
    frame(0.1);  // the first frame only reads the clock
  }
  Ticks heard() { return std::exchange(ear_->ticks, {}); }
  void pause(int state) { Core::sendNotification(Pause(state)); }

  std::shared_ptr<Ear> ear_ = make<Ear>();
  std::shared_ptr<QuestionGameTimer> timer_ = make<QuestionGameTimer>();
};

TEST_F(QuestionGameTimerTest, AFrameOfManySecondsTicksOnceAndNothingTicksAfterTheTimeOut) {
  frame(0.9), frame(0.2), frame(3), frame(60), frame(5);
  EXPECT_EQ(heard(), (Ticks{10, 9, 6, 0}));
  EXPECT_TRUE(timer_->canContinue());
  timer_->check();
  EXPECT_EQ(heard(), Ticks{0});
}

TEST_F(QuestionGameTimerTest, AnOfferHoldsEachQuestionForTwoSecondsOnce) {
  heard();
  for (int offer = 0; offer < 2; ++offer) {
    pause(Pause::PAUSE);
    for (int i = 0; i < 4; ++i) frame(0.9);
  }
  EXPECT_EQ(timer_->questionTime, 5);  // 7.2 seconds less the two held: five whole ones
}

TEST_F(QuestionGameTimerTest, AStopCountsOnlyWhenThePurchaseFailed) {
  const std::pair<int, int> cases[] = {{Pause::CONTINUE, 10}, {Pause::CONTINUE_WITHOUT_HOLDING_TIMER, 7}};
  for (const auto& [state, left] : cases) {
    timer_->reset();
    frame(0.1);
    pause(Pause::STOP);
    frame(3);
    pause(state);
    frame(0.1);
    EXPECT_EQ(timer_->questionTime, left) << state;
  }
  pause(Pause::RESET);
  EXPECT_EQ(timer_->questionTime, 20);
}

TEST_F(QuestionGameTimerTest, TheTimeOfAWholeGameRunsFromQuestionToQuestionAndEndsIt) {
  timer_->mode = QuestionGameTimer::MODE_GLOBAL;
  timer_->questionTime = 3;
  frame(2);
  timer_->stop();
  frame(30);
  timer_->reset();
  timer_->start();
  frame(0.1);
  EXPECT_EQ(timer_->questionTime, 1);
  EXPECT_TRUE(timer_->canContinue());
  frame(1);
  EXPECT_FALSE(timer_->canContinue());
}

}  // namespace
