#pragma once

#include "ui/motion/BaseAnimation.h"

namespace quorbel {

// Makes its target pulse about its centre. After stop() it goes on until the target has its own size again.
class ZoomAmination : public BaseAnimation {
 public:
  explicit ZoomAmination(double startScale = 1, double power = 0.15)
      : startScale_(startScale), power_(power) {}

  bool isActive() const { return active_; }
  bool stopped() const { return stopping_; }  // whether it is still coming to rest

  void start() override;
  void stop() override;
  void reset() override;  // stops at once
  void dispose() override;
  void advanceTime(double seconds) override;

 private:
  double startScale_, power_, clock_ = 0;
  bool active_ = false, stopping_ = false;
};

}  // namespace quorbel
