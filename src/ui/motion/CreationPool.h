#pragma once

#include <functional>
#include <vector>

#include "stage/AnimationClock.h"
#include "stage/DisplayObject.h"

namespace quorbel {

// Builds the parts of a form one every 0.05 s instead of all in one frame. The last job queued runs first.
// Raises "complete" when all have run, inside start() when there is none.
//   pool_->push({[this] { return label("Pseudo"); }, [this](const DisplayPtr& made) { keep(made); }});
class CreationPool : public EventDispatcher {
 public:
  static constexpr const char* COMPLETE = "complete";
  struct Job {
    std::function<DisplayPtr()> fabric;
    std::function<void(const DisplayPtr&)> creationCallback;
  };

  void push(Job job) { queue_.push_back(std::move(job)); }
  void start();
  void reset();  // all jobs wait again, in their first order

 private:
  void step();

  std::vector<Job> queue_, done_;
  std::shared_ptr<DelayedCall> next_;
};

}  // namespace quorbel
