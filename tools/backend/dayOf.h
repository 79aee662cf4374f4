#pragma once

#include <cstdint>
#include <ctime>

namespace quorbel {

// The days of the stand-in server begin at its own midnight, like those of the players around it.
inline std::int64_t dayOf(std::int64_t seconds) {
  constexpr int DAY = 24 * 3600;
  const auto time = std::time_t(seconds);
  std::tm date{};
  localtime_r(&time, &date);
  return timegm(&date) / DAY;
}

}  // namespace quorbel
