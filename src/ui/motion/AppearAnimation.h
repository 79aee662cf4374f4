#pragma once

#include "ui/motion/BaseAnimation.h"

namespace quorbel {

// Scales its target from startScale to endScale about its centre: a pop into view or, with the scales
// swapped, out of it. One that interrupts another ends where the target stood before the first.
class AppearAnimation : public BaseAnimation {
 public:
  explicit AppearAnimation(double endScale = 1, bool layoutToCenter = true, bool needSounds = false)
      : _endScale(endScale), _layoutToCenter(layoutToCenter), _needSounds(needSounds) {}

  double startScale() const { return _startScale; }
  double endScale() const { return _endScale; }
  void startScale(double v) { _startScale = v; }
  void endScale(double v) { _endScale = v; }

  void start() override;
  void resetTarget() override;
  void dispose() override;

 protected:
  void onComplete() override;

  double _startScale = 0.1, _endScale;

 private:
  void centre();

  bool _layoutToCenter, _needSounds;
  bool _underWay = false, _restarted = false;
};

}  // namespace quorbel
