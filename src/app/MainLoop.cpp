#include "app/MainLoop.h"

#include <algorithm>
#include <chrono>
#include <cmath>
#include <thread>

#include "app/BackKey.h"
#include "device/AppLife.h"
#include "device/Clock.h"
#include "device/EventLoop.h"
#include "device/Journal.h"
#include "stage/gpu/Gpu.h"

namespace quorbel {

namespace {
constexpr double LONGEST_STEP = 0.25;  // after a stall the animations go on instead of jumping to their end
}

void MainLoop::run(double seconds) {
  const double end = Clock::stopwatch() + seconds;
  double last = Clock::stopwatch();
  stage_->thrifty(true);
  while (!closed_ && last < end) {
    const double now = Clock::stopwatch();
    if (Clock::isManual()) Clock::advance(std::llround((now - last) * 1000));
    frame(std::min(now - last, LONGEST_STEP));
    last = now;
    if (active_)
      Window::wait();
    else
      std::this_thread::sleep_for(std::chrono::milliseconds(50));
  }
  stage_->thrifty(false);
}

void MainLoop::step(double seconds) {
  Clock::advance(std::llround(seconds * 1000));
  frame(seconds, true);
}

void MainLoop::frame(double seconds, bool stepped) {
  const double began = Clock::stopwatch(), worked = Clock::workTime() - Gpu::workTime();
  const double all = Clock::processTime();
  for (const auto& event : Window::poll()) EventLoop::guarded([&] { handle(event); });
  EventLoop::turn();
  if (stepped) EventLoop::settle();  // what has just begun is there for this frame, or it would be by chance
  if (!active_ || !stage_ || closed_) return;
  stage_->nextFrame(seconds);
  Journal::keep();  // before the player sees it
  bool changed = false;
  if (!stepped || drawing) EventLoop::guarded([&] { changed = stage_->draw(); });
  if (!changed) return;
  const double own = Clock::workTime() - Gpu::workTime() - worked;
  if (Window::offscreen()) Gpu::finish();
  const double drawn = Clock::stopwatch();
  Window::swap();
  report_.frame(own, Clock::processTime() - all - own, drawn - began, stage_->drawCalls());
}

void MainLoop::handle(const WindowEvent& event) {
  using Kind = WindowEvent::Kind;
  if (event.kind == Kind::Close) {
    handle(WindowEvent{Kind::Deactivate});  // what is kept when the game is left is kept now
    closed_ = true;
    return;
  }
  if (stage_ && (event.kind == Kind::Exposed || event.kind == Kind::Activate)) stage_->expose();
  if (event.kind == Kind::Exposed) return;
  if (event.kind == Kind::Activate || event.kind == Kind::Deactivate) {
    const bool active = event.kind == Kind::Activate;
    if (active_ == active) return;
    active_ = active;
    if (stage_) stage_->takeTouch(*stage_);  // a call that comes in doesn't press what is under the finger
    AppLife::inst().dispatchEvent(active ? AppLife::ACTIVATE : AppLife::DEACTIVATE);
    return;
  }
  if (stage_ && !BackKey::takes(event)) stage_->handle(event);
}

}  // namespace quorbel
