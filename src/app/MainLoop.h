#pragma once

#include <limits>
#include <memory>

#include "app/script/FrameReport.h"
#include "device/Window.h"
#include "stage/Stage.h"

namespace quorbel {

// Runs the game frame by frame: what the system says, what has arrived, then the stage. In the background
// only the arrivals go on.
class MainLoop {
 public:
  void stage(std::shared_ptr<Stage> stage) { stage_ = std::move(stage); }
  // In real time, until the window is closed; a script may play so for a while.
  void run(double seconds = std::numeric_limits<double>::infinity());
  void step(double seconds);  // one frame of a stepped clock; draws only when `drawing`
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
