#pragma once

#include "ui/motion/BaseAnimation.h"
#include "ui/motion/Gleam.h"

namespace quorbel {

// A light that sweeps over its target from left to right, again and again with a pause between. The target
// must be a Sprite. The light falls only on the shape of the given picture.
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

  const std::shared_ptr<Gleam>& blink() const { return light_; }
  const Rectangle& viewPort() const { return viewPort_; }  // where the light may fall
  void viewPort(const Rectangle& v);
  double pauseTime() const { return pause_; }
  void pauseTime(double v) { wait_ = v; }  // only for the present or next pause

 private:
  std::string textureName_;
  Rectangle viewPort_;
  double pause_, wait_ = 0, clock_ = 0;
  std::shared_ptr<Gleam> light_;
};

}  // namespace quorbel
