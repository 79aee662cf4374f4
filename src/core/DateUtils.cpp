#include "core/DateUtils.h"

#include <algorithm>
#include <cstdio>
#include <ctime>

#include "device/Clock.h"

namespace quorbel {

namespace {

constexpr double LONGEST = 1e15;  // seconds: more is no time

struct Parts {
  explicit Parts(double seconds)
      : total(seconds > 0 && seconds < LONGEST ? std::int64_t(seconds) : 0),
        hours(total / DateUtils::SECS_IN_HOUR),
        minutes(total % DateUtils::SECS_IN_HOUR / DateUtils::SECS_IN_MIN),
        seconds(total % DateUtils::SECS_IN_MIN) {}
  std::int64_t total, hours, minutes, seconds;
};

std::string two(std::int64_t number) { return (number < 10 ? "0" : "") + std::to_string(number); }

std::string clockText(std::int64_t hours, const Parts& time) {
  return two(hours) + ":" + two(time.minutes) + ":" + two(time.seconds);
}

std::string shortText(std::int64_t hours, const Parts& time) {
  return hours > 0 ? clockText(hours, time) : two(time.minutes) + ":" + two(time.seconds);
}

std::tm local(std::int64_t ms) {
  const std::time_t seconds = ms / 1000;
  std::tm date{};
  localtime_r(&seconds, &date);
  return date;
}

}  // namespace

std::string DateUtils::getTimeStringHHMMSS(double ms) {
  const Parts time(ms / 1000);
  return clockText(time.hours, time);
}

std::string DateUtils::getTimeString(double ms) {
  const Parts time(ms / 1000);
  return shortText(time.hours, time);
}

std::string DateUtils::msToStr(double ms) {
  const Parts time(ms / 1000);
  return shortText(time.hours % 24, time);
}

std::string DateUtils::getTimeStringHH_MM(double ms) {
  const Parts time(ms / 1000);
  return two(time.hours) + ":" + two(time.minutes);
}

std::string DateUtils::getTimeStringHH(double ms) { return two(Parts(ms / 1000).hours); }

std::string DateUtils::getTimeStringDDHHMMSS(double seconds) {
  const Parts time(seconds);
  const auto days = time.total / SECS_IN_DAY;
  return (days > 0 ? std::to_string(days) + " " : "") + clockText(time.hours % 24, time);
}

std::int64_t DateUtils::parseTime(const std::string& text) {
  int hours = 0, minutes = 0, seconds = 0;
  std::sscanf(text.c_str(), "%d:%d:%d", &hours, &minutes, &seconds);
  return (std::int64_t(hours) * SECS_IN_HOUR + std::int64_t(minutes) * SECS_IN_MIN + seconds) * 1000;
}

std::int64_t DateUtils::getCurrentTime() {
  const std::tm now = local(Clock::wall());
  return std::int64_t(now.tm_hour * SECS_IN_HOUR + now.tm_min * SECS_IN_MIN + now.tm_sec) * 1000;
}

std::string DateUtils::today() { return stringifyDate(Clock::wall()).substr(1, 10); }

bool DateUtils::isBirthday(const std::string& text) {
  int day = 0, month = 0, year = 0;
  if (std::sscanf(text.c_str(), "%d-%d-%d", &day, &month, &year) != 3) return false;
  const std::tm today = local(Clock::wall());
  return today.tm_mday == day && today.tm_mon + 1 == month;
}

std::int64_t DateUtils::parseDataStrToMS(const std::string& text) {
  std::tm date{};
  const int read = std::sscanf(text.c_str(), "%d-%d-%d %d:%d:%d", &date.tm_year, &date.tm_mon, &date.tm_mday,
                               &date.tm_hour, &date.tm_min, &date.tm_sec);
  if (read < 3) return 0;
  date.tm_year -= 1900;
  date.tm_mon = std::max(date.tm_mon - 1, 0);
  date.tm_isdst = -1;
  return std::int64_t(std::mktime(&date)) * 1000;
}

std::string DateUtils::stringifyDate(std::int64_t msSince1970) {
  const std::tm date = local(msSince1970);
  char text[40];
  std::strftime(text, sizeof text, " %Y.%m.%d-%T", &date);
  return text;
}

}  // namespace quorbel
