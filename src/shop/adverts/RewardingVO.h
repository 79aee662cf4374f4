#pragma once

#include "device/Value.h"

namespace quorbel {

// How often one use may be rewarded: so many adverts within so much time from the first of them.
class RewardingVO {
 public:
  RewardingVO(double timeLimit, int countLimit) : _timeLimit(timeLimit), _countLimit(countLimit) {}

  bool isAvailable();  // closes a period that has passed
  void complete();     // one was watched
  void fromObject(const Value& stored);
  Value toObject() const;

 private:
  double _timeLimit;  // milliseconds
  int _countLimit;
  double _time = 0;  // when the first was watched; 0: no period runs
  int _count = 0;
};

}  // namespace quorbel
