#pragma once

#include <cstdint>
#include <string>

namespace quorbel {

// Times as the short texts that the game shows, and back. Durations are milliseconds unless said, cut to
// whole seconds; dates are in the device's time zone.
class DateUtils {
 public:
  static constexpr int SECS_IN_DAY = 86400, SECS_IN_HOUR = 3600, SECS_IN_MIN = 60;

  static std::string getTimeStringHHMMSS(double ms);
  static std::string getTimeString(double ms);  // without the hours when there are none
  static std::string msToStr(double ms);        // the same, hours within a day
  static std::string getTimeStringHH_MM(double ms);
  static std::string getTimeStringHH(double ms);
  static std::string getTimeStringDDHHMMSS(double seconds);  // "1 01:01:01"

  static std::int64_t parseTime(const std::string& text);         // "8:30" or "8:30:00": since midnight
  static std::int64_t getCurrentTime();                           // since midnight
  static bool isBirthday(const std::string& text);                // "DD-MM-YYYY", of any year
  static std::int64_t parseDataStrToMS(const std::string& text);  // "YYYY-MM-DD HH:MM:SS": since 1970; else 0
  static std::string stringifyDate(std::int64_t msSince1970);     // " YYYY.MM.DD-HH:MM:SS"
};

}  // namespace quorbel
