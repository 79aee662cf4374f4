#pragma once

#include <functional>
#include <string>
#include <vector>

#include "device/Callback.h"
#include "stage/AnimationClock.h"
#include "stage/DisplayObject.h"

namespace quorbel {

// Moves numbers of an object, its target, to new values. It reads the start values in its first step. When it
// has ended, or its target is gone, it leaves its clock. Example:
//   auto tween = stage->clock()->tween(panel.get(), 0.8, "easeOutElastic");
//   tween->scale(1);
//   tween->onComplete = {this, &Popup::onShown};
class Tween : public Object, public Animatable {
 public:
  Tween(Object* target, double seconds, const std::string& easing = "linear");

  Tween& x(double to);
  Tween& y(double to);
  Tween& moveTo(double x, double y) { return this->x(x).y(y); }
  Tween& scaleX(double to);
  Tween& scaleY(double to);
  Tween& scale(double to) { return scaleX(to).scaleY(to); }
  Tween& alpha(double to);
  Tween& rotation(double to);
  Tween& delay(double seconds);
  // Moves any other number.
  Tween& value(std::function<double()> read, std::function<void(double)> write, double to);
  Tween& value(double from, double to, std::function<void(double)> write);

  Callback<> onStart, onUpdate, onComplete;

  void advanceTime(double seconds) override;
  void finish();  // jumps to the end and calls onComplete
  void cancel();  // stops where it is, without callbacks
  bool isInstant() const { return duration_ + delay_ <= 0; }
  double progress() const;  // the part of the time that has passed, from 0 to 1
  bool finished() const override { return done_; }
  const Object* target() const { return targetKey_; }

 private:
  struct Property {
    std::function<double()> read;
    std::function<void(double)> write;
    double start, end;
  };
  DisplayObject* display();

  std::weak_ptr<Object> target_;
  const Object* targetKey_;
  double duration_, delay_ = 0, passed_ = 0;
  double (*easing_)(double);
  std::vector<Property> properties_;
  bool started_ = false, done_ = false;
};

using TweenPtr = std::shared_ptr<Tween>;

}  // namespace quorbel
