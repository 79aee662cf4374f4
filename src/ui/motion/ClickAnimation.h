#pragma once

#include "ui/buttons/TouchPress.h"
#include "ui/motion/BaseAnimation.h"

namespace quorbel {

// Makes its target a button: it squashes under the finger and raises "click" once it has sprung back from a
// tap. With useScaleForLayout it is centred by the size it reports at rest.
class ClickAnimation : public BaseAnimation {
 public:
  static constexpr const char* CLICK = "click";
  explicit ClickAnimation(double scale = 1, bool useScaleForLayout = false)
      : _scale(scale), _useScaleForLayout(useScaleForLayout) {}

  double scale() const { return _scale; }
  void scale(double v) { _scale = v; }
  bool enabled() const { return _press->enabled; }
  void enabled(bool v) { _press->enabled = v; }
  int state() const { return _press->down(); }
  void state(int v) { _press->down(v == 1); }  // 1 presses, 0 releases, as a finger would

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

  double _scale;
  bool _useScaleForLayout, _underWay = false;
  std::shared_ptr<TouchPress> _press;
};

}  // namespace quorbel
