#include "core/TimerCallbackPool.h"

#include <algorithm>

namespace quorbel {

void TimerCallbackPool::add(Listener listener) {
  if (std::find(listeners_.begin(), listeners_.end(), listener) == listeners_.end())
    listeners_.push_back(std::move(listener));
  clock_->add(std::static_pointer_cast<TimerCallbackPool>(shared_from_this()));
}

void TimerCallbackPool::remove(Listener listener) { leaving_.push_back(std::move(listener)); }

void TimerCallbackPool::advanceTime(double seconds) {
  passed_ += seconds;
  if (passed_ < period_) return;
  passed_ = 0;  // what is above a period is dropped
  std::erase_if(listeners_, [this](const Listener& listener) {
    return listener.expired() || std::find(leaving_.begin(), leaving_.end(), listener) != leaving_.end();
  });
  leaving_.clear();
  for (std::size_t i = 0; i < listeners_.size(); ++i) {  // those added meanwhile too
    const Listener listener = listeners_[i];
    listener(period_);
  }
  if (listeners_.empty()) clock_->remove(this);
}

}  // namespace quorbel
