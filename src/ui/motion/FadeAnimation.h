#pragma once

#include "core/Params.h"
#include "ui/motion/BaseAnimation.h"

namespace quorbel {

// Fades its target in from nothing, or out from what it is. The callback is told which of the two has ended.
// Call init() before every show() or hide().
class FadeAnimation : public BaseAnimation {
 public:
  static constexpr const char *COMPLETE_SHOW = "COMPLETE_SHOW", *COMPLETE_HIDE = "COMPLETE_HIDE";
  static constexpr Param<std::string> TYPE{"type"};  // COMPLETE_SHOW or COMPLETE_HIDE
  using FadeCallback = Callback<const Params&>;

  void init(DisplayObject* target, double time, const std::string& transition = "linear",
            FadeCallback completeCallback = {});
  void show();
  void hide();

 protected:
  void onComplete() override;

 private:
  void fade(double to);

  FadeCallback callback_;
  bool showing_ = false;
};

}  // namespace quorbel
