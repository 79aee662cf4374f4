#pragma once

#include <cstdint>
#include <deque>

#include "core/SORepository.h"
#include "stage/DisplayObject.h"

namespace quorbel {

// Calls back once, for good on this device, when something is tapped so often within a time.
class TapsCounterEasterEgg : public Object {
 public:
  TapsCounterEasterEgg(int period, int tapsCount, Callback<> complete, const std::string& key);  // ms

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
