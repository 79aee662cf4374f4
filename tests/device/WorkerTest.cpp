#include "device/Worker.h"

#include <thread>

#include "device/Bitmap.h"
#include "support/DeviceTest.h"

using namespace quorbel;

namespace {

using WorkerTest = DeviceTest;

// Whoever is told sends it on, which only the game's thread may do.
TEST_F(WorkerTest, WhatAJobThrowsIsReportedOnTheGamesThread) {
  std::string reported;
  std::thread::id where;
  EventLoop::onError([&](const std::string& message) {
    reported = message;
    where = std::this_thread::get_id();
  });
  Worker::run([] { throw std::string("broken"); });
  pass(0);
  EventLoop::onError(nullptr);
  Worker::end();
  EXPECT_EQ(reported, "broken");
  EXPECT_EQ(where, std::this_thread::get_id());
}

TEST_F(WorkerTest, AJobThatFindsNoRoomForItsPictureBeginsAgain) {
  constexpr int TOO_WIDE = 1 << 15;
  int width = TOO_WIDE, drawn = 0;
  Worker::run([&] { drawn = Bitmap(std::exchange(width, 4), 1).width(); });
  pass(0);
  Worker::end();
  EXPECT_EQ(drawn, 4);
}

}  // namespace
