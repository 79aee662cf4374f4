#include "device/Log.h"

#include <cstdio>
#include <mutex>

#include "device/Redact.h"

namespace quorbel {

namespace {
std::function<void(const std::string&)> listener;
bool toConsole = false;
}  // namespace

void logToConsole(bool wanted) { toConsole = wanted; }

void logLine(const std::string& line) {
  const std::string safe = redact(line);
  static std::mutex guard;
  std::lock_guard lock(guard);
  if (toConsole) std::fprintf(stderr, "%s\n", safe.c_str());
  if (listener) listener(safe);
}

void onLogLine(std::function<void(const std::string&)> heard) { listener = std::move(heard); }

}  // namespace quorbel
