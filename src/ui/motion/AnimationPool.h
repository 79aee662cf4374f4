#pragma once

#include <vector>

#include "stage/Sprite.h"
#include "ui/motion/AppearAnimation.h"

namespace quorbel {

// Brings objects into a container one after another, each with a small pop, or takes them out again. The last
// one queued with push() comes first; what unshift() adds comes after all the others. Raises "complete" when
// the last has arrived; with nothing queued it never does. May be run again and again.
//   pool_->push(button);
//   pool_->startScale = 0.01;
//   pool_->start();
class AnimationPool : public EventDispatcher {
 public:
  static constexpr const char* COMPLETE = "complete";
  explicit AnimationPool(const SpritePtr& container = nullptr, bool needSounds = true)
      : _container(container), needSounds_(needSounds) {}

  std::string animName;  // the caller's word for the present run
  std::string transitions = "easeOutElastic";
  double startScale = 1, endScale = 1;  // of objects without their own
  double time = 0.8, delay = 0.05;      // seconds: for each object, and between two
  bool layoutToCenter = true;

  void container(const SpritePtr& v) { _container = v; }
  SpritePtr container() const { return _container.lock(); }

  void push(const DisplayPtr& object) { queue_.push_back(object); }
  void unshift(const DisplayPtr& object) { queue_.insert(queue_.begin(), object); }
  // Queued in the same way as the object they belong to.
  void pushStartScale(double v) { startScales_.push_back(v); }
  void pushEndScale(double v) { endScales_.push_back(v); }
  void unshifStartScale(double v) { startScales_.insert(startScales_.begin(), v); }
  void unshiftEndScale(double v) { endScales_.insert(endScales_.begin(), v); }

  bool waiting() const { return !queue_.empty(); }  // for their turn
  void start(double delay = 0);
  void clear();          // everything in its final state at once, the queue forgotten, no event
  void forceComplete();  // the same with the event
  bool complete() const { return complete_; }

 private:
  void step();
  void onAppeared(const std::shared_ptr<AppearAnimation>& animation, bool last);

  std::weak_ptr<Sprite> _container;
  bool needSounds_, complete_ = true;
  std::vector<DisplayPtr> queue_;
  std::vector<double> startScales_, endScales_;
  std::vector<std::shared_ptr<AppearAnimation>> running_;
  std::shared_ptr<DelayedCall> next_;
};

}  // namespace quorbel
