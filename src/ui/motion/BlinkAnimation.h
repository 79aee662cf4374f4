#pragma once

#include "ui/Pictures.h"
#include "ui/motion/BaseAnimation.h"

namespace quorbel {

// A light of the given picture that sweeps over its target, a container, from left to right, again and again
// with a pause between.
class BlinkAnimation : public BaseAnimation {
 public:
  BlinkAnimation(std::string blinkTextureName, Rectangle viewPort, double pause = 3)
      : _textureName(std::move(blinkTextureName)), _viewPort(viewPort), _pause(pause) {}

  void init(DisplayObject* target, double time = 0, const std::string& transition = "linear",
            CompleteCallback completeCallback = {}) override;
  void start() override;
  void startWithDelay(double delay = 0);
  void stop() override;
  void reset() override { _clock = 0; }
  void advanceTime(double seconds) override;

  const ImagePtr& blink() const { return _light; }
  const Rectangle& viewPort() const { return _viewPort; }  // where the light may fall
  void viewPort(const Rectangle& v) { _viewPort = v; }
  double pauseTime() const { return _pause; }
  void pauseTime(double v) { _wait = v; }  // of the wait that runs or comes next

  static double lerp(double a, double b, double t) { return (1 - t) * a + t * b; }

 private:
  void show(double left, double width, double u, double uRight);

  std::string _textureName;
  Rectangle _viewPort;
  double _pause, _wait = 0, _clock = 0, _speed = 0.5, _width = 0;
  ImagePtr _light;
};

}  // namespace quorbel
