#pragma once

#include <string>

#include "core/DateUtils.h"

namespace quorbel {

// A remaining time that several views show.
class TimerVO {
 public:
  explicit TimerVO(std::string defaultText) : defaultText_(std::move(defaultText)) {}

  double timer = -1;  // milliseconds; -1: there is none
  std::string getTimerAsString() const {
    return timer > -1 ? DateUtils::getTimeStringHHMMSS(timer) : defaultText_;
  }

 private:
  std::string defaultText_;
};

}  // namespace quorbel
