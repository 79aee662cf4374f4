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

  std::string animName;  // the owner's name for the present run
  std::string transitions = "easeOutElastic";
  double startScale = 1, endScale = 1;  // for objects without scales of their own
  double time = 0.8, delay = 0.05;      // in seconds: for each object, and from one to the next
  bool layoutToCenter = true;

  void container(const SpritePtr& v) { _container = v; }
  SpritePtr container() const { return _container.lock(); }

  void push(const DisplayPtr& object) { queue_.push_back(object); }
  void unshift(const DisplayPtr& object) { queue_.insert(queue_.begin(), object); }
  // For an object with scales of its own: queue them in the same way as the object.
  void pushStartScale(double v) { startScales_.push_back(v); }
  void pushEndScale(double v) { endScales_.push_back(v); }
  void unshifStartScale(double v) { startScales_.insert(startScales_.begin(), v); }
  void unshiftEndScale(double v) { endScales_.insert(endScales_.begin(), v); }

  bool waiting() const { return !queue_.empty(); }  // whether objects are still to come
  void start(double delay = 0);
  // Ends what is moving at once and forgets the queue, without an event.
  void clear();
  void forceComplete();  // does the same and raises "complete"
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
