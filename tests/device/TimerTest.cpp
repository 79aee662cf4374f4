#include "device/Timer.h"

#include "support/DeviceTest.h"

using namespace quorbel;

namespace {

using TimerTest = DeviceTest;
using Words = std::vector<std::string>;

TEST_F(TimerTest, RepeatsThenCompletes) {
  auto listener = make<Listener>();
  auto timer = make<Timer>(100, 2);
  timer->onTimer = listener->notes("tick");
  timer->onComplete = listener->notes("done");
  timer->start();
  pass(99);
  EXPECT_EQ(listener->log, Words{});
  pass(1);
  pass(1000);  // a long sleep fires once
  pass(1000);
  EXPECT_EQ(listener->log, (Words{"tick", "tick", "done"}));
  EXPECT_FALSE(timer->running());
}

TEST_F(TimerTest, StoppedInsideATurnOrWithoutOwnerStaysSilent) {
  auto listener = make<Listener>();
  auto first = make<Timer>(10), second = make<Timer>(10), third = make<Timer>(10);
  auto gone = make<Listener>();
  first->onTimer = {listener.get(), [&] { second->stop(), listener->log.push_back("first"); }};
  second->onTimer = listener->notes("second");
  third->onTimer = gone->notes("third");
  for (auto& timer : {first, second, third}) timer->start();
  gone = nullptr;
  pass(10);
  EXPECT_EQ(listener->log, Words{"first"});
}

TEST_F(TimerTest, AnErrorIsReportedAndTheRestGoesOn) {
  auto listener = make<Listener>();
  std::string reported;
  EventLoop::onError([&](const std::string& message) { reported = message; });
  auto bad = make<Timer>(10), good = make<Timer>(10);
  bad->onTimer = {listener.get(), [] { throw std::string("broken"); }};
  good->onTimer = listener->notes("good");
  bad->start(), good->start();
  pass(10);
  EventLoop::onError(nullptr);
  EXPECT_EQ(reported, "broken");
  EXPECT_EQ(listener->log, Words{"good"});
}

}  // namespace
