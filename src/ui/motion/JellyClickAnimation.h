#pragma once

#include "ui/buttons/TouchPress.h"
#include "ui/motion/JellyAnimation.h"

namespace quorbel {

// Makes its target a button: it breathes from start() on, squashes under the finger and raises "click" once
// it has sprung back from a tap.
class JellyClickAnimation : public JellyAnimation {
 public:
  static constexpr const char* CLICK = "click";
  // How the target is kept in place: not at all, about its centre, or about the centre of the size that it
  // has at rest.
  static constexpr int LAYOUT_NONE = 0, LAYOUT_DEFAULT = 1, LAYOUT_WITH_SCALE = 2;

  explicit JellyClickAnimation(double scale = 1, int layoutMethod = LAYOUT_DEFAULT)
      : scale_(scale), layout_(layoutMethod) {}

  double downScale = 1;
  double scale() const { return scale_; }
  void scale(double v) { scale_ = v; }
  void state(int v) { press_->down(v == 1); }  // 1 presses, 0 releases, as a finger would

  void init(DisplayObject* target, double time = 0, const std::string& transition = "linear",
            CompleteCallback completeCallback = {}) override;
  void stop() override;  // puts the target back
  void dispose() override;
  void advanceTime(double seconds) override;

 protected:
  void build() override;
  virtual void onPress() { squash(0.9); }
  bool squashing() const { return _tween && !_tween->finished(); }

 private:
  void onRelease();
  void squash(double to);

  double scale_;
  int layout_;
  std::shared_ptr<TouchPress> press_;
};

}  // namespace quorbel
