#include "stage/Tween.h"

#include <algorithm>

#include "stage/Easing.h"

namespace quorbel {

Tween::Tween(Object* target, double seconds, const std::string& name)
    : target_(target->weak_from_this()),
      targetKey_(target),
      duration_(std::max(seconds, 0.0)),
      easing_(easing(name)) {}

DisplayObject* Tween::display() { return dynamic_cast<DisplayObject*>(target_.lock().get()); }

// The target outlives every step, so the plain pointer is safe.
Tween& Tween::x(double to) {
  return value([o = display()] { return o->x(); }, [o = display()](double v) { o->x(v); }, to);
}
Tween& Tween::y(double to) {
  return value([o = display()] { return o->y(); }, [o = display()](double v) { o->y(v); }, to);
}
Tween& Tween::scaleX(double to) {
  return value([o = display()] { return o->scaleX(); }, [o = display()](double v) { o->scaleX(v); }, to);
}
Tween& Tween::scaleY(double to) {
  return value([o = display()] { return o->scaleY(); }, [o = display()](double v) { o->scaleY(v); }, to);
}
Tween& Tween::alpha(double to) {
  return value([o = display()] { return o->alpha(); }, [o = display()](double v) { o->alpha(v); }, to);
}
Tween& Tween::rotation(double to) {
  return value([o = display()] { return o->rotation(); }, [o = display()](double v) { o->rotation(v); }, to);
}

Tween& Tween::delay(double seconds) {
  delay_ = seconds;
  return *this;
}

Tween& Tween::value(std::function<double()> read, std::function<void(double)> write, double to) {
  properties_.push_back({std::move(read), std::move(write), 0, to});
  return *this;
}

Tween& Tween::value(double from, double to, std::function<void(double)> write) {
  return value([from] { return from; }, std::move(write), to);
}

void Tween::advanceTime(double seconds) {
  const auto self = shared_from_this();
  const auto target = target_.lock();
  if (!target) done_ = true;
  if (done_) return;
  if (delay_ > 0) {
    delay_ -= seconds;
    if (delay_ > 0) return;
    seconds = -delay_;
  }
  if (!started_) {
    started_ = true;
    onStart();
    for (auto& property : properties_) property.start = property.read();
  }
  passed_ = std::min(passed_ + seconds, duration_);
  const bool last = passed_ >= duration_;
  const double ratio = easing_(progress());
  for (const auto& property : properties_) {
    property.write(property.start + (property.end - property.start) * ratio);
  }
  onUpdate();
  if (!last || done_) return;
  done_ = true;
  onComplete();
}

void Tween::finish() {
  delay_ = 0;
  advanceTime(duration_);
}

void Tween::cancel() { done_ = true; }

double Tween::progress() const { return duration_ > 0 ? passed_ / duration_ : started_ ? 1 : 0; }

}  // namespace quorbel
