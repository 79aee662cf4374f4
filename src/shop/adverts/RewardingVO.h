#pragma once

#include "device/Value.h"

namespace quorbel {

// Limits how often one kind of reward may be earned: `countLimit` times within `timeLimit` of the first.
class RewardingVO {
 public:
  RewardingVO(double timeLimit, int countLimit) : _timeLimit(timeLimit), _countLimit(countLimit) {}

  bool isAvailable();  // also begins to count anew when the time is over
  void complete();     // counts an advert that was watched
  void fromObject(const Value& stored);
  Value toObject() const;

 private:
  double _timeLimit;  // milliseconds
  int _countLimit;
  double _time = 0;  // when the first advert was watched; 0: none was
  int _count = 0;
};

}  // namespace quorbel
