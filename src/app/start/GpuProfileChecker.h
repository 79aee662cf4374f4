#pragma once

#include "device/Timer.h"
#include "stage/gpu/Gpu.h"

namespace quorbel {

// Finds out whether the graphics card takes textures of 4096 pixels. "complete" is raised a moment later, so
// that the launch picture is shown before any work begins.
class GpuProfileChecker : public EventDispatcher {
 public:
  bool available4096 = false;

  void checkExtendedBaseline() {
    available4096 = Gpu::largestTexture() >= 4096;
    timer_ = make<Timer>(SETTLING);
    timer_->onComplete = {this, [this] { dispatchEvent("complete"); }};
    timer_->start();
  }

 private:
  static constexpr double SETTLING = 200;  // ms
  std::shared_ptr<Timer> timer_;
};

}  // namespace quorbel
