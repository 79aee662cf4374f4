#pragma once

#include <cstdint>
#include <string>

namespace quorbel {

// Turns times into the short texts that the game shows, and back. Durations are in milliseconds unless a
// comment says otherwise, and are cut to whole seconds. Dates are in the device's time zone.
class DateUtils {
 public:
  static constexpr int SECS_IN_DAY = 86400, SECS_IN_HOUR = 3600, SECS_IN_MIN = 60;

  static std::string getTimeStringHHMMSS(double ms);
  static std::string getTimeString(double ms);  // without the hours when there are none
  static std::string msToStr(double ms);        // like getTimeString(), but without whole days
  static std::string getTimeStringHH_MM(double ms);
  static std::string getTimeStringHH(double ms);
  static std::string getTimeStringDDHHMMSS(double seconds);  // "1 01:01:01"

  static std::int64_t parseTime(const std::string& text);  // "8:30" or "8:30:00": milliseconds since midnight
  static std::int64_t getCurrentTime();                    // milliseconds since midnight
  static std::string today();                              // "YYYY.MM.DD"
  static bool isBirthday(const std::string& text);         // whether "DD-MM-YYYY" is today, in any year
  // Reads "YYYY-MM-DD HH:MM:SS" and returns milliseconds since 1970, or 0 if it is no date.
  static std::int64_t parseDataStrToMS(const std::string& text);
  static std::string stringifyDate(std::int64_t msSince1970);  // " YYYY.MM.DD-HH:MM:SS"
};

}  // namespace quorbel
