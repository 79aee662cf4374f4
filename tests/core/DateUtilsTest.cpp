#include "core/DateUtils.h"

#include <cstdlib>

#include "core/TimerVO.h"
#include "support/DeviceTest.h"

using namespace quorbel;

namespace {

TEST(DateUtilsTest, Durations) {
  const std::pair<std::string, std::string> cases[] = {
      {DateUtils::getTimeString(61000), "01:01"},
      {DateUtils::getTimeString(3661000), "01:01:01"},
      {DateUtils::getTimeStringHHMMSS(90000000), "25:00:00"},
      {DateUtils::msToStr(90000000), "01:00:00"},
      {DateUtils::msToStr(59999), "00:59"},
      {DateUtils::getTimeStringDDHHMMSS(90061), "1 01:01:01"},
      {DateUtils::getTimeStringDDHHMMSS(3599), "00:59:59"},
      {DateUtils::getTimeString(-5000), "00:00"},
  };
  for (const auto& [given, expected] : cases) EXPECT_EQ(given, expected);
  TimerVO timer("00:00:00");
  EXPECT_EQ(timer.getTimerAsString(), "00:00:00");
  timer.timer = 360000000;
  EXPECT_EQ(timer.getTimerAsString(), "100:00:00");
}

TEST(DateUtilsTest, TextsAndTheDevicesTimeZone) {
  setenv("TZ", "Europe/Paris", 1);
  tzset();
  Clock::manual(1767225600000);  // 1 January 2026, 01:00 in Paris
  EXPECT_EQ(DateUtils::getCurrentTime(), 3600000);
  EXPECT_EQ(DateUtils::parseTime("8:30"), 30600000);
  EXPECT_EQ(DateUtils::parseDataStrToMS("2026-01-01 01:00:00"), 1767225600000);
  EXPECT_EQ(DateUtils::parseDataStrToMS("2025-07-01 02:00:00"), 1751328000000);  // summer time
  EXPECT_EQ(DateUtils::parseDataStrToMS(""), 0);
  EXPECT_EQ(DateUtils::stringifyDate(1767225600000), " 2026.01.01-01:00:00");
  for (const auto& [text, is] :
       {std::pair("01-01-1980", true), {"02-01-1980", false}, {"01-01", false}, {"", false}})
    EXPECT_EQ(DateUtils::isBirthday(text), is) << text;
}

}  // namespace
