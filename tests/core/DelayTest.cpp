#include "core/CallOnNextFrameCommand.h"
#include "core/DelayCall.h"
#include "core/TimersPool.h"
#include "device/AppLife.h"
#include "support/StageTest.h"

using namespace quorbel;

namespace {

using Words = std::vector<std::string>;

class DelayCallTest : public DeviceTest {
 protected:
  DelayCallTest() { call_->delayClouser = listener_->notes("called"); }
  // Milliseconds until it calls.
  int wait() {
    listener_->log.clear();
    for (int ms = 0; ms <= 10000; ms += 100) {
      EventLoop::turn();
      if (!listener_->log.empty()) return ms;
      Clock::advance(100);
    }
    return -1;
  }
  void say(const char* event) { AppLife::inst().dispatchEvent(event); }
  std::shared_ptr<Listener> listener_ = make<Listener>();
  std::shared_ptr<DelayCall> call_ = make<DelayCall>(3000);
};

TEST_F(DelayCallTest, CountsAnewAfterTheBackground) {
  call_->start();
  pass(2000);
  say(AppLife::DEACTIVATE);
  pass(60000);
  EXPECT_EQ(listener_->log, Words{});
  say(AppLife::ACTIVATE);
  EXPECT_EQ(wait(), 3000);
  say(AppLife::ACTIVATE);
  EXPECT_EQ(wait(), -1);
}

TEST_F(DelayCallTest, CanBeWithdrawnAtAnyMoment) {
  call_->start();
  call_->reset();
  EXPECT_EQ(wait(), -1);
  call_->start();
  pass(3000);
  listener_->log.clear();
  call_->start();
  call_->dispose();
  say(AppLife::ACTIVATE);
  EXPECT_EQ(wait(), -1);
}

using FramesTest = StageTest;

TEST_F(FramesTest, CommandLetsFramesPass) {
  auto listener = make<Listener>();
  Core::runCommand<CallOnNextFrameCommand>(listener->notes("next"));
  Core::runCommand<CallOnNextFrameCommand>(listener->notes("third"), 2);
  for (const std::size_t called : {1, 1, 2, 2}) {
    frame();
    EXPECT_EQ(listener->log.size(), called);
  }
}

TEST_F(FramesTest, SharedTickServesEverybodyAndLeavesTheClock) {
  auto a = make<Listener>(), b = make<Listener>();
  auto& pool = TimersPool::inst().getTimer(1);
  const auto second = b->notes<double>("b");
  Callback<double> first;
  first = {a.get(), [&] {
             a->log.push_back("a");
             pool.remove(first);
           }};
  pool.add(first), pool.add(second), pool.add(second);
  frame(0.9), frame(0.9), frame(0.9), frame(0.2);
  EXPECT_EQ(a->log.size(), 1u);
  EXPECT_EQ(b->log.size(), 2u);
  EXPECT_TRUE(stage_->clock()->contains(&pool));
  pool.remove(second), pool.add(second);
  frame(1);
  EXPECT_EQ(b->log.size(), 2u);
  EXPECT_FALSE(stage_->clock()->contains(&pool));
}

}  // namespace
