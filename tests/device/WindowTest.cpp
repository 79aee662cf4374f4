#include "device/Window.h"

#include <SDL_clipboard.h>
#include <SDL_events.h>

#include <csignal>

#include "support/StageTest.h"

using namespace quorbel;

namespace {

using Kind = WindowEvent::Kind;

struct WindowTest : StageTest {
  std::vector<Kind> sent(Kind kind) {
    std::vector<Kind> kinds;
    for (const auto& event : received({kind})) kinds.push_back(event.kind);
    return kinds;
  }
  static std::vector<WindowEvent> received(const WindowEvent& event) {
    Window::poll();
    Window::inject(event);
    return Window::poll();
  }
};

TEST_F(WindowTest, ClosingGoesToTheBackgroundFirst) {
  EXPECT_EQ(sent(Kind::Close), (std::vector<Kind>{Kind::Deactivate, Kind::Close}));
  EXPECT_EQ(sent(Kind::Deactivate), std::vector<Kind>{Kind::Deactivate});
  EXPECT_EQ(sent(Kind::Activate), std::vector<Kind>{Kind::Activate});
}

TEST_F(WindowTest, ClosingTheTerminalClosesTheGame) {
  struct sigaction hangup {};
  sigaction(SIGHUP, nullptr, &hangup);
  if (hangup.sa_handler == SIG_IGN) GTEST_SKIP() << "the tests were started to outlast their terminal";
  Window::poll();
  std::raise(SIGHUP);
  const auto events = Window::poll();
  ASSERT_EQ(events.size(), 2u);
  EXPECT_EQ(events[1].kind, Kind::Close);
}

TEST_F(WindowTest, EndsTheGameWhenAPhoneHasTakenItsPictures) {
  Window::poll();
  SDL_Event reset{};
  reset.type = SDL_RENDER_DEVICE_RESET;
  SDL_PushEvent(&reset);
  const auto events = Window::poll();
  ASSERT_EQ(events.size(), 2u);
  EXPECT_EQ(events[1].kind, Kind::Close);
}

TEST_F(WindowTest, TouchesComeInPixelsOfTheGamesScreen) {
  WindowEvent touch{Kind::TouchBegan};
  touch.id = 2, touch.x = 320, touch.y = 1000;
  const auto events = received(touch);
  ASSERT_EQ(events.size(), 1u);
  EXPECT_EQ(events[0].id, 2);
  EXPECT_NEAR(events[0].x, 320, 0.01);
  EXPECT_NEAR(events[0].y, 1000, 0.01);
}

TEST_F(WindowTest, WhatIsPastedComesAsText) {
  SDL_SetClipboardText("zoé@exemple.fr");
  WindowEvent key{Kind::KeyDown};
  key.text = "V";
  EXPECT_EQ(received(key).size(), 1u);
  key.control = true;
  const auto events = received(key);
  ASSERT_EQ(events.size(), 2u);
  EXPECT_EQ(events[1].kind, Kind::Text);
  EXPECT_EQ(events[1].text, "zoé@exemple.fr");
}

TEST_F(WindowTest, TheWheelTurnsWhereTheMouseIs) {
  WindowEvent wheel{Kind::Wheel};
  wheel.x = 320, wheel.y = 1000, wheel.notches = 1.5;
  const auto events = received(wheel);
  ASSERT_EQ(events.size(), 1u);
  EXPECT_EQ(events[0].notches, 1.5);
  EXPECT_NEAR(events[0].x, 320, 1);
  EXPECT_NEAR(events[0].y, 1000, 1);
}

TEST_F(WindowTest, TheGamesScreenKeepsItsShapeInEveryWindow) {
  const struct {
    int width, height;
    Window::Area shown;
  } cases[] = {
      {1280, 568, {480, 0, 320, 568}}, {320, 768, {0, 100, 320, 568}}, {640, 1136, {0, 0, 640, 1136}}};
  for (const auto& [width, height, shown] : cases) {
    SDL_SetWindowSize(SDL_GL_GetCurrentWindow(), width, height);
    Window::poll();
    const auto drawn = Window::drawn();
    EXPECT_EQ((std::vector{drawn.left, drawn.low, drawn.width, drawn.height}),
              (std::vector{shown.left, shown.low, shown.width, shown.height}));
    const auto touches = received({Kind::TouchBegan, 0, 640, 10});
    ASSERT_EQ(touches.size(), 1u);
    EXPECT_NEAR(touches[0].x, 640, 0.01);
    EXPECT_NEAR(touches[0].y, 10, 0.01);
    EXPECT_TRUE(received({Kind::TouchBegan, 0, 650, 10}).empty()) << "beside the game's screen";
  }
}

}  // namespace
