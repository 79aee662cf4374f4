#include "app/MainLoop.h"

#include <new>

#include "device/Timer.h"
#include "stage/Painter.h"
#include "stage/Quad.h"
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

// Nobody takes it for a tap, and the next finger is heard, whatever has become of the first.
TEST_F(MainLoopTest, ACallThatComesInTakesTheFingerAway) {
  MainLoop loop;
  loop.stage(stage_);
  const auto button = make<Quad>(100, 100);
  std::vector<bool> endsOnIt;
  button->addTouchListener({button.get(), [&](const Touch& touch) {
                              if (touch.phase == TouchPhase::Ended)
                                endsOnIt.push_back(button->ownBounds().contains(touch.in(*button)));
                            }});
  stage_->addChild(button);
  const auto happens = [&](WindowEvent::Kind kind, int finger) {
    Window::inject({kind, finger, 50, 50});
    loop.step(1 / 60.0);
  };
  happens(WindowEvent::Kind::TouchBegan, 1);
  happens(WindowEvent::Kind::Deactivate, 0);
  EXPECT_EQ(endsOnIt, std::vector<bool>{false});
  happens(WindowEvent::Kind::Activate, 0);
  happens(WindowEvent::Kind::TouchBegan, 2);
  happens(WindowEvent::Kind::TouchEnded, 2);
  EXPECT_EQ(endsOnIt, (std::vector<bool>{false, true}));
}

// For want of memory, say. What was drawn until then must not be in the way of the next one.
TEST_F(MainLoopTest, AFrameThatFailsIsLeftOut) {
  struct Text : Quad {
    using Quad::Quad;
    void render(Painter& painter) override {
      if (fails) throw std::bad_alloc();
      Quad::render(painter);
    }
    bool fails = true;
  };
  MainLoop loop;
  loop.stage(stage_);
  const auto text = make<Text>(100, 100, 0xFF0000);
  const auto page = make<Sprite>();
  page->addChildren(make<Quad>(100, 100, 0x0000FF), text);
  page->clipRect(Rectangle{0, 0, 50, 50});
  page->flatten();
  stage_->addChild(page);
  loop.step(1 / 60.0);
  text->fails = false;
  loop.step(1 / 60.0);
  const Bitmap shown = stage_->picture();
  EXPECT_EQ(shown.pixels()[0], 0xFFFF0000u);
  EXPECT_EQ(shown.pixels()[75], 0xFF000000u);
}

// In real time, as for a player.
class RestingTest : public StageTest {
 protected:
  RestingTest() {
    loop_.stage(stage_);
    stage_->addChild(quad_);
    loop_.run(0.1);
  }
  std::size_t framesWithin(double seconds) {
    const auto before = loop_.report().frames();
    loop_.run(seconds);
    return loop_.report().frames() - before;
  }

  MainLoop loop_;
  std::shared_ptr<Quad> quad_ = make<Quad>(100, 100);
};

TEST_F(RestingTest, DrawsAgainWhatTheWindowHasLost) {
  EXPECT_EQ(framesWithin(0.2), 0u);
  Window::inject({WindowEvent::Kind::Exposed});
  EXPECT_EQ(framesWithin(0.1), 1u);
  Window::inject({WindowEvent::Kind::Deactivate});
  EXPECT_EQ(framesWithin(0.2), 0u);
  Window::inject({WindowEvent::Kind::Activate});
  EXPECT_EQ(framesWithin(0.1), 1u);
}

TEST_F(RestingTest, HearsTouchesTimersAndRepliesWhileNothingIsDrawn) {
  quad_->addTouchListener({quad_.get(), [this] { quad_->x(quad_->x() + 1); }});
  auto timer = make<Timer>(50);
  timer->onTimer = {quad_.get(), [this] { quad_->color(0); }};
  const std::function<void()> events[] = {[&] { timer->start(); },
                                          [] { Window::inject({WindowEvent::Kind::TouchBegan}); },
                                          [&] { EventLoop::post([this] { quad_->alpha(0.5); }); }};
  for (const auto& event : events) {
    event();
    EXPECT_EQ(framesWithin(0.2), 1u);
  }
}

}  // namespace
