#pragma once

#include <cstdint>
#include <deque>

#include "core/SORepository.h"
#include "stage/DisplayObject.h"

namespace quorbel {

// Counts the taps on something and calls `complete` when there are `tapsCount` of them within `period`. That
// happens only once on a device; `key` is the name under which it is remembered.
class TapsCounterEasterEgg : public Object {
 public:
  // `period` is in milliseconds.
  TapsCounterEasterEgg(int period, int tapsCount, Callback<> complete, const std::string& key);

  bool isComplete() const { return complete_; }
  void init(const DisplayPtr& target) { target_ = target; }
  void isActive(bool listens);
  void execute();  // counts one tap
  void dispose();

 private:
  void onTouch(const Touch& touch);

  int period_, tapsCount_;
  Callback<> callback_;
  std::string key_;
  SORepository store_;
  bool complete_ = false;
  std::weak_ptr<DisplayObject> target_;
  std::deque<std::int64_t> taps_;
};

}  // namespace quorbel
