#pragma once

#include "ui/Pictures.h"
#include "ui/motion/BaseAnimation.h"

namespace quorbel {

// A light of the given picture that sweeps over its target, a container, from left to right, again and again
// with a pause between.
class BlinkAnimation : public BaseAnimation {
 public:
  BlinkAnimation(std::string blinkTextureName, Rectangle viewPort, double pause = 3)
      : textureName_(std::move(blinkTextureName)), viewPort_(viewPort), pause_(pause) {}

  void init(DisplayObject* target, double time = 0, const std::string& transition = "linear",
            CompleteCallback completeCallback = {}) override;
  void start() override;
  void startWithDelay(double delay = 0);
  void stop() override;
  void reset() override { clock_ = 0; }
  void advanceTime(double seconds) override;

  const ImagePtr& blink() const { return light_; }
  const Rectangle& viewPort() const { return viewPort_; }  // where the light may fall
  void viewPort(const Rectangle& v) { viewPort_ = v; }
  double pauseTime() const { return pause_; }
  void pauseTime(double v) { wait_ = v; }  // of the wait that runs or comes next

  static double lerp(double a, double b, double t) { return (1 - t) * a + t * b; }

 private:
  void show(double left, double width, double u, double uRight);

  std::string textureName_;
  Rectangle viewPort_;
  double pause_, wait_ = 0, clock_ = 0, speed_ = 0.5, width_ = 0;
  ImagePtr light_;
};

}  // namespace quorbel
