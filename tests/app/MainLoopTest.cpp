#include "app/MainLoop.h"

#include "support/StageTest.h"

using namespace quorbel;

namespace {

using MainLoopTest = StageTest;

TEST_F(MainLoopTest, ASilentServerHoldsASteppedFrameUpForOneMomentOnly) {
  MainLoop loop;
  EventLoop::beginWork(EventLoop::Work::Network);
  double shortest = 1;
  for (int i = 0; i < 10; ++i) {
    const double began = Clock::stopwatch();
    loop.step(1 / 60.0);
    shortest = std::min(shortest, Clock::stopwatch() - began);
  }
  EventLoop::endWork(EventLoop::Work::Network);
  EXPECT_GE(shortest, 0.019);
  EXPECT_LT(shortest, 0.035);
}

}  // namespace
