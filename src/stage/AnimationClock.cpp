/*
 * Advances a list of animations by the seconds of each frame and drops those that have finished.
 * The list must survive callbacks that add or remove entries while it is being walked through:
 * removal then only empties a place, additions go to the end, and the outermost advanceTime()
 * closes the gaps.
 */
#include "stage/AnimationClock.h"

#include <algorithm>

#include "device/EventLoop.h"
#include "stage/Tween.h"

namespace quorbel {

DelayedCall::DelayedCall(Callback<> call, double seconds, int repeat)
    : call_(std::move(call)), delay_(seconds), repeat_(repeat) {}

void DelayedCall::advanceTime(double seconds) {
  passed_ += seconds;
  // A long frame makes up for the repetitions it covered.
  while (call_ && passed_ >= delay_) {
    // With a delay of 0.1 and 0.25 seconds passed, a repeating call runs twice and 0.05 is carried
    // over.
    passed_ -= delay_;
    // The copy lives on when call_ is emptied, here or by cancel() inside the callback.
    const auto call = call_;
    if (repeat_ == 1) call_ = {};
    if (repeat_ > 1) --repeat_;
    call();
    // Without a delay the condition would stay true, and an endless repetition would never leave
    // the loop.
    if (delay_ <= 0) return;
  }
}

void AnimationClock::add(const std::shared_ptr<Animatable>& object) {
  if (object && !contains(object.get())) objects_.push_back(object);
}

void AnimationClock::remove(const Animatable* object) {
  // While the clock advances the places must stay.
  for (auto& held : objects_) {
    if (held.get() == object) held = nullptr;
  }
  if (depth_ == 0) std::erase(objects_, nullptr);
}

bool AnimationClock::contains(const Animatable* object) const {
  return std::any_of(objects_.begin(), objects_.end(),
                     [&](const auto& held) { return held && held.get() == object; });
}

void AnimationClock::clear() {
  for (auto& held : objects_) held = nullptr;
  if (depth_ == 0) objects_.clear();
}

void AnimationClock::advanceTime(double seconds) {
  // Holds the clock in case a callback releases its last owner.
  const auto self = weak_from_this().lock();
  ++depth_;
  const std::size_t count = objects_.size();  // those added meanwhile begin with the next frame
  for (std::size_t i = 0; i < count; ++i) {
    const auto object = objects_[i];
    if (!object) continue;
    EventLoop::guarded([&] { object->advanceTime(seconds); });
    if (object->finished() && objects_[i] == object) objects_[i] = nullptr;
  }
  if (--depth_ == 0) std::erase(objects_, nullptr);
}

std::shared_ptr<DelayedCall> AnimationClock::delayCall(Callback<> call, double seconds, int repeat) {
  auto delayed = make<DelayedCall>(std::move(call), seconds, repeat);
  add(delayed);
  return delayed;
}

std::shared_ptr<Tween> AnimationClock::tween(Object* target, double seconds, const std::string& easing) {
  auto tween = make<Tween>(target, seconds, easing);
  add(tween);
  return tween;
}

void AnimationClock::play(const std::shared_ptr<Tween>& tween) {
  if (tween->isInstant())
    tween->finish();
  else
    add(tween);
}

void AnimationClock::removeTweens(const Object* target) {
  // remove() may erase from objects_ at once, so the loop walks a copy, which also keeps each
  // tween alive meanwhile.
  const auto held = objects_;
  for (const auto& object : held) {
    auto* tween = dynamic_cast<Tween*>(object.get());
    if (tween && tween->target() == target) {
      tween->cancel();
      remove(tween);
    }
  }
}

}  // namespace quorbel
