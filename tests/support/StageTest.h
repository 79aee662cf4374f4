/*
 * Opens a window and the graphics for each test and gives it a stage whose time moves on demand.
 * Drawing, waiting and touches all go through the helpers here.
 */
#pragma once

#include "device/Window.h"
#include "stage/Stage.h"
#include "stage/gpu/Gpu.h"
#include "support/DeviceTest.h"

namespace quorbel {

// Base of tests with a stage: a window without a display, frames of 1/60 s on demand, a finger.
class StageTest : public DeviceTest {
 protected:
  explicit StageTest(int width = 640, int height = 1136) {
    std::string error;
    // The graphics are started only once the window is open; the destructor takes everything down
    // in the reverse order.
    if (!Window::open({width, height, true, "test"}, &error) || !Gpu::start(&error))
      throw std::runtime_error(error);
    stage_ = make<Stage>(width, height);
  }
  ~StageTest() override {
    stage_ = nullptr;
    Gpu::stop();
    Window::close();
  }

  void frame(double seconds = 1 / 60.0) {
    // The device's clock counts whole milliseconds, so a frame of 1/60 s is 17 ms there, while the
    // stage gets the exact seconds.
    pass(int(seconds * 1000 + 0.5));
    stage_->nextFrame(seconds);
  }
  void frames(double seconds) {
    // The small limit keeps rounding errors from adding a frame: half a second is 30 frames.
    for (double left = seconds; left > 1e-9; left -= 1 / 60.0) frame();
  }
  void finger(WindowEvent::Kind kind, double x, double y, int id = 0) {
    WindowEvent event{kind};
    event.id = id, event.x = x, event.y = y;
    stage_->handle(event);
  }
  void tap(double x, double y) {
    finger(WindowEvent::Kind::TouchBegan, x, y);
    finger(WindowEvent::Kind::TouchEnded, x, y);
  }

  std::shared_ptr<Stage> stage_;
};

}  // namespace quorbel
