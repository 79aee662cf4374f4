#include "app/script/StageHand.h"

#include <algorithm>

#include "app/script/StageSearch.h"
#include "app/script/Thumbs.h"
#include "input/keyboard/VirtualKeyBoard.h"

namespace quorbel {

namespace {
constexpr double FRAME = 1.0 / 60;
}

void StageHand::wait(double seconds) {
  for (double left = seconds; left > 0.001 && !loop_.closed(); left -= FRAME) {
    // Whole milliseconds that add up: 17, 17, 16.
    static int phase = 0;
    phase = (phase + 1) % 3;
    loop_.step(phase == 0 ? 0.016 : 0.017);
    eachFrame();
  }
}

void StageHand::send(WindowEvent::Kind kind) {
  Window::inject({kind});
  wait(FRAME);
}

// A place on the stage, in pixels of the screen.
void StageHand::inject(WindowEvent event, Point at) {
  const auto* stage = Stage::current();
  event.x = at.x / stage->stageWidth() * Window::width();
  event.y = at.y / stage->stageHeight() * Window::height();
  Window::inject(event);
}

void StageHand::touch(TouchPhase phase, Point at, int finger) {
  using Kind = WindowEvent::Kind;
  WindowEvent event{phase == TouchPhase::Began   ? Kind::TouchBegan
                    : phase == TouchPhase::Moved ? Kind::TouchMoved
                                                 : Kind::TouchEnded};
  event.id = finger;
  inject(event, at);
}

void StageHand::turnWheel(Point over, double notches) {
  WindowEvent event{WindowEvent::Kind::Wheel};
  event.notches = notches;
  inject(event, over);
  wait(FRAME);
}

void StageHand::tap(Point at) {
  touch(TouchPhase::Began, at);
  wait(0.06);
  touch(TouchPhase::Ended, at);
  wait(FRAME);
}

void StageHand::drag(Point from, Point to, double seconds) {
  const int steps = std::max(1, int(seconds / FRAME));
  touch(TouchPhase::Began, from);
  wait(FRAME);
  for (int i = 1; i <= steps; ++i) {
    const double part = double(i) / steps;
    touch(TouchPhase::Moved, {from.x + (to.x - from.x) * part, from.y + (to.y - from.y) * part});
    wait(FRAME);
  }
  touch(TouchPhase::Ended, to);
  wait(FRAME);
}

void StageHand::type(const std::string& text) {
  if (VirtualKeyBoard::active())
    return Thumbs([this](auto phase, int finger, Point at) { touch(phase, at, finger); },
                  [this](double seconds) { wait(seconds); })
        .type(text);
  for (std::size_t at = 0; at < text.size();) {
    std::size_t next = at + 1;
    while (next < text.size() && (text[next] & 0xC0) == 0x80) ++next;
    WindowEvent event{WindowEvent::Kind::Text};
    event.text = text.substr(at, next - at);
    Window::inject(event);
    wait(FRAME);
    at = next;
  }
}

void StageHand::press(const std::string& key) {
  for (auto kind : {WindowEvent::Kind::KeyDown, WindowEvent::Kind::KeyUp}) {
    WindowEvent event{kind};
    event.text = key;
    Window::inject(event);
    wait(FRAME);
  }
}

bool StageHand::waitForText(const std::string& text, double seconds) {
  for (; !seesText(*Stage::current(), text); seconds -= FRAME) {
    if (seconds <= 0) return false;
    wait(FRAME);
  }
  return true;
}

bool StageHand::waitAndTap(const std::string& name, double seconds) {
  constexpr double LOOK = 0.1;
  auto found = touchPointOf(*Stage::current(), name);
  for (; seconds > 0; seconds -= LOOK) {
    const auto before = found;
    wait(LOOK);
    found = touchPointOf(*Stage::current(), name);
    // What still moves could be missed.
    if (found && before && found->x == before->x && found->y == before->y) {
      tap(*found);
      return true;
    }
  }
  return false;
}

}  // namespace quorbel
