#include "core/TimerCallbackPool.h"

#include "device/contains.h"

namespace quorbel {

void TimerCallbackPool::add(Listener listener) {
  if (!contains(listeners_, listener)) listeners_.push_back(std::move(listener));
  if (const auto clock = clock_.lock()) clock->add(sharedOf(this));
}

void TimerCallbackPool::remove(Listener listener) { leaving_.push_back(std::move(listener)); }

void TimerCallbackPool::refresh() { call(0); }

void TimerCallbackPool::advanceTime(double seconds) {
  passed_ += seconds;
  if (passed_ < period_) return;
  passed_ = 0;  // what is above a period is dropped
  call(period_);
  if (const auto clock = clock_.lock(); clock && listeners_.empty()) clock->remove(this);
}

void TimerCallbackPool::call(double seconds) {
  std::erase_if(listeners_, [this](const Listener& listener) {
    return listener.expired() || contains(leaving_, listener);
  });
  leaving_.clear();
  for (std::size_t i = 0; i < listeners_.size(); ++i) {  // those added meanwhile too
    const Listener listener = listeners_[i];
    listener(seconds);
  }
}

}  // namespace quorbel
