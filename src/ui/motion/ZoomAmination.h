#pragma once

#include "ui/motion/BaseAnimation.h"

namespace quorbel {

// Makes its target pulse about its centre. After stop() it goes on until the target has its own size again.
class ZoomAmination : public BaseAnimation {
 public:
  explicit ZoomAmination(double startScale = 1, double power = 0.15)
      : _startScale(startScale), _power(power) {}

  bool isActive() const { return _active; }
  bool stopped() const { return _stopping; }  // still settling

  void start() override;
  void stop() override;
  void reset() override;  // at once
  void dispose() override;
  void advanceTime(double seconds) override;

 private:
  double _startScale, _power, _clock = 0;
  bool _active = false, _stopping = false;
};

}  // namespace quorbel
