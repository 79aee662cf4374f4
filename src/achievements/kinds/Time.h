#pragma once

#include "achievements/Achievement.h"
#include "core/DateUtils.h"
#include "core/TextUtils.h"

namespace quorbel {

// Earned by playing at a certain time of the day. In the description [X] and [Y] stand for its beginning and
// its end.
class Time : public Achievement {
 public:
  Time(AchievementDefinition definition, const std::string& start, const std::string& end)
      : Achievement(std::move(definition)),
        start_(DateUtils::parseTime(start)),
        end_(DateUtils::parseTime(end)) {}

 protected:
  bool isReached(std::size_t target) const override {
    const auto now = DateUtils::getCurrentTime();
    return target == 0 && now >= start_ && now <= end_;
  }
  std::string getDescription(std::size_t) const override {
    const auto text =
        TextUtils::filled(definition().description, "[X]", DateUtils::getTimeStringHH(double(start_)));
    return TextUtils::filled(text, "[Y]", DateUtils::getTimeStringHH(double(end_)));
  }

 private:
  std::int64_t start_, end_;  // milliseconds since midnight
};

}  // namespace quorbel
