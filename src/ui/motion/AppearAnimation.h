#pragma once

#include "ui/motion/BaseAnimation.h"

namespace quorbel {

// Scales its target from startScale to endScale about its centre: a pop into view or, with the scales
// swapped, out of it. When it is started again before it has ended, the target still ends where it stood
// before the first start.
class AppearAnimation : public BaseAnimation {
 public:
  explicit AppearAnimation(double endScale = 1, bool layoutToCenter = true, bool needSounds = false)
      : endScale_(endScale), layoutToCenter_(layoutToCenter), needSounds_(needSounds) {}

  double startScale() const { return startScale_; }
  double endScale() const { return endScale_; }
  void startScale(double v) { startScale_ = v; }
  void endScale(double v) { endScale_ = v; }

  void start() override;
  void resetTarget() override;
  void dispose() override;

 protected:
  void onComplete() override;

  double startScale_ = 0.1, endScale_;

 private:
  void centre();

  bool layoutToCenter_, needSounds_;
  bool underWay_ = false, restarted_ = false;
};

}  // namespace quorbel
