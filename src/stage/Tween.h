#pragma once

#include <functional>
#include <string>
#include <vector>

#include "device/Callback.h"
#include "stage/AnimationClock.h"
#include "stage/DisplayObject.h"

namespace quorbel {

// Moves numbers of one target to new values. Start values are read at the first step; afterwards the tween
// leaves its clock. It dies with its target. Example:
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
  Tween& value(std::function<double()> read, std::function<void(double)> write, double to);  // anything else
  Tween& value(double from, double to, std::function<void(double)> write);

  Callback<> onStart, onUpdate, onComplete;

  void advanceTime(double seconds) override;
  void finish();  // jumps to the end, with onComplete
  void cancel();  // stops where it is, without callbacks
  bool isInstant() const { return duration_ + delay_ <= 0; }
  double progress() const;  // 0 to 1, of the time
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
