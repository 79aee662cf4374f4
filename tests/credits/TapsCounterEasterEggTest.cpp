#include "credits/TapsCounterEasterEgg.h"

#include "support/DeviceTest.h"

using namespace quorbel;

namespace {

using TapsCounterEasterEggTest = DeviceTest;

TEST_F(TapsCounterEasterEggTest, OnlyQuickTapsCountThoughTheClockWasSetBack) {
  const auto listener = make<Listener>();
  const auto egg = make<TapsCounterEasterEgg>(1000, 3, listener->notes<>("found"), "test");
  const auto tapEvery = [&](int milliseconds) {
    for (int i = 0; i < 3; ++i) {
      egg->execute();
      Clock::advance(milliseconds);
    }
  };
  egg->execute();
  Clock::setWall(Clock::wall() - 3600000);
  tapEvery(2000);
  EXPECT_TRUE(listener->log.empty());
  tapEvery(400);
  tapEvery(400);
  EXPECT_EQ(listener->log.size(), 1u);
}

}  // namespace
