#pragma once

#include <optional>
#include <string>

#include "stage/Animatable.h"
#include "stage/DisplayObject.h"
#include "stage/Tween.h"
#include "ui/motion/TargetBox.h"

namespace quorbel {

// Moves one display object, its target, on the stage's clock. An animation that ends by itself needs init()
// before every run. The clock keeps the animation alive while it runs, so nobody else has to. It also ends
// when its target is gone.
class BaseAnimation : public EventDispatcher, public Animatable {
 public:
  using CompleteCallback = Callback<BaseAnimation&>;

  virtual void init(DisplayObject* target, double time = 0, const std::string& transition = "linear",
                    CompleteCallback completeCallback = {});
  virtual void resetTarget() {}  // puts the target back where it was found
  virtual void reset();
  virtual void start();
  virtual void stop();  // the target stays as it is now
  virtual void dispose();

  void advanceTime(double seconds) override;
  bool finished() const override { return !target(); }

 protected:
  virtual void onComplete();
  DisplayObject* target() const { return _target.lock().get(); }  // null once it is gone
  bool running() const;                                           // whether it is on the clock

  TweenPtr _tween;
  std::weak_ptr<DisplayObject> _target;
  std::optional<TargetBox> box_;  // where the target was before it moved
  double _time = 0;
  std::string _transition = "linear";
  CompleteCallback _completeCalback;
};

}  // namespace quorbel
