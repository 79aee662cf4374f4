/*
 * Takes one object off the back of the queue at each step() and gives it an animation of its own;
 * step() books its next call itself until it finds the queue empty. The animations overlap, and
 * the one that left the queue empty reports the end: with the default times, the third of three
 * starts after about 0.1 s and ends at about 0.9 s.
 */
#include "ui/motion/AnimationPool.h"

#include "stage/Stage.h"

namespace quorbel {

namespace {

// Scales line up with the queue from its back: if A and B are pushed but only one scale, B goes
// first and gets it, and A gets the default.
double takeLast(std::vector<double>& scales, double otherwise) {
  if (scales.empty()) return otherwise;
  const double scale = scales.back();
  scales.pop_back();
  return scale;
}

}  // namespace

void AnimationPool::start(double delay) {
  complete_ = false;
  if (next_) next_->cancel();
  if (delay <= 0) return step();
  next_ = Stage::current()->clock()->delayCall({this, &AnimationPool::step}, delay);
}

void AnimationPool::step() {
  if (queue_.empty()) return;
  const auto object = queue_.back();
  queue_.pop_back();
  if (auto container = _container.lock(); container && object->parent() != container.get())
    container->addChild(object);
  object->visible(true);

  auto animation = make<AppearAnimation>(takeLast(endScales_, endScale), layoutToCenter, needSounds_);
  animation->startScale(takeLast(startScales_, startScale));
  const auto onEnded = [this, last = queue_.empty()](BaseAnimation& ended) {
    onAppeared(sharedOf(static_cast<AppearAnimation*>(&ended)), last);
  };
  animation->init(object.get(), time, transitions, {this, onEnded});
  running_.push_back(animation);
  animation->start();
  next_ = Stage::current()->clock()->delayCall({this, &AnimationPool::step}, delay);
}

void AnimationPool::onAppeared(const std::shared_ptr<AppearAnimation>& animation, bool last) {
  std::erase(running_, animation);
  animation->dispose();
  if (!last) return;
  complete_ = true;
  dispatchEvent(COMPLETE);
}

void AnimationPool::clear() {
  animName.clear();
  complete_ = true;
  if (next_) next_->cancel();
  for (const auto& animation : std::exchange(running_, {})) {
    // Puts a moving object at its final place and scale, which must come before the animation is
    // disposed.
    animation->resetTarget();
    animation->dispose();
  }
  queue_.clear();
  startScales_.clear();
  endScales_.clear();
}

void AnimationPool::forceComplete() {
  clear();
  dispatchEvent(COMPLETE);
}

}  // namespace quorbel
