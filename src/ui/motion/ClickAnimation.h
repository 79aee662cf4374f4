#pragma once

#include "ui/buttons/TouchPress.h"
#include "ui/motion/BaseAnimation.h"

namespace quorbel {

// Makes its target a button: it squashes under the finger and raises "click" once it has sprung back from a
// tap. With useScaleForLayout it stays centred by the size that it has at rest.
class ClickAnimation : public BaseAnimation {
 public:
  static constexpr const char* CLICK = "click";
  explicit ClickAnimation(double scale = 1, bool useScaleForLayout = false)
      : scale_(scale), useScaleForLayout_(useScaleForLayout) {}

  double scale() const { return scale_; }
  void scale(double v) { scale_ = v; }
  bool enabled() const { return press_->enabled; }
  void enabled(bool v) { press_->enabled = v; }
  int state() const { return press_->down(); }
  void state(int v) { press_->down(v == 1); }  // 1 presses, 0 releases, as a finger would

  void init(DisplayObject* target, double time = 0, const std::string& transition = "linear",
            CompleteCallback completeCallback = {}) override;
  void stop() override;  // puts the target back
  void dispose() override;

 protected:
  void build() override;
  void onComplete() override;

 private:
  void squash(double to);
  void centre();

  double scale_;
  bool useScaleForLayout_, underWay_ = false;
  std::shared_ptr<TouchPress> press_;
};

}  // namespace quorbel
