#include "device/Clock.h"

#include <chrono>
#include <ctime>

namespace quorbel {

namespace {

using std::chrono::duration_cast;
using std::chrono::milliseconds;

const auto started = std::chrono::steady_clock::now();
bool manualClock = false;
std::int64_t manualWall = 0, manualUptime = 0;

double seconds(clockid_t of) {
  timespec time{};
  clock_gettime(of, &time);
  return double(time.tv_sec) + double(time.tv_nsec) / 1e9;
}

// It runs on while the device sleeps. On Linux and Android the monotonic one stands still then.
#ifdef CLOCK_BOOTTIME
constexpr clockid_t SLEEPLESS = CLOCK_BOOTTIME;
#else
constexpr clockid_t SLEEPLESS = CLOCK_MONOTONIC;
#endif
const double begun = seconds(SLEEPLESS);

}  // namespace

std::int64_t Clock::wall() {
  if (manualClock) return manualWall;
  return duration_cast<milliseconds>(std::chrono::system_clock::now().time_since_epoch()).count();
}

std::int64_t Clock::uptime() {
  if (manualClock) return manualUptime;
  return std::int64_t((seconds(SLEEPLESS) - begun) * 1000);
}

double Clock::stopwatch() {
  return std::chrono::duration<double>(std::chrono::steady_clock::now() - started).count();
}

double Clock::workTime() { return seconds(CLOCK_THREAD_CPUTIME_ID); }
double Clock::processTime() { return seconds(CLOCK_PROCESS_CPUTIME_ID); }

void Clock::manual(std::int64_t wallStart) {
  manualClock = true;
  manualWall = wallStart;
  manualUptime = 0;
}

bool Clock::isManual() { return manualClock; }

void Clock::advance(std::int64_t milliseconds) {
  manualWall += milliseconds;
  manualUptime += milliseconds;
}

void Clock::setWall(std::int64_t milliseconds) { manualWall = milliseconds; }

}  // namespace quorbel
