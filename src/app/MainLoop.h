#pragma once

#include <limits>
#include <memory>

#include "app/script/FrameReport.h"
#include "device/Window.h"
#include "stage/Stage.h"

namespace quorbel {

// Runs the game frame by frame. Each frame handles the system's events and what other threads have sent, and
// then moves and draws the stage. In the background the stage stands still.
class MainLoop {
 public:
  void stage(std::shared_ptr<Stage> stage) { stage_ = std::move(stage); }
  // Plays in real time until the window is closed, or for so many seconds.
  void run(double seconds = std::numeric_limits<double>::infinity());
  void step(double seconds);  // plays one frame on a stepped clock; draws only when `drawing`
  bool drawing = true;
  bool closed() const { return closed_; }
  FrameReport& report() { return report_; }

 private:
  void frame(double seconds, bool stepped = false);
  void handle(const WindowEvent& event);

  std::shared_ptr<Stage> stage_;
  FrameReport report_;
  bool active_ = true, closed_ = false;
};

}  // namespace quorbel
