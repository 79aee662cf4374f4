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

const double begun = seconds(CLOCK_BOOTTIME);  // the others stand still while the device sleeps

}  // namespace

std::int64_t Clock::wall() {
  if (manualClock) return manualWall;
  return duration_cast<milliseconds>(std::chrono::system_clock::now().time_since_epoch()).count();
}

std::int64_t Clock::uptime() {
  if (manualClock) return manualUptime;
  return std::int64_t((seconds(CLOCK_BOOTTIME) - begun) * 1000);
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
