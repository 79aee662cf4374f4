#include "core/Logger.h"

#include <algorithm>
#include <ctime>
#include <fstream>
#include <mutex>

#include "device/Clock.h"
#include "device/Log.h"
#include "device/Redact.h"

namespace quorbel {

std::vector<std::string> Logger::interestedIn;

namespace {
std::ofstream file;
std::mutex guard;  // other threads log too
}  // namespace

void Logger::open(const std::string& folder, bool useLog) {
  onLogLine(nullptr);
  file.close();
  if (!useLog) return;
  const std::string path = folder + (folder.ends_with('/') ? "" : "/") + "log.txt";
  file.open(path, std::ios::trunc);
  if (!file) return logLine("Error :" + path);
  logToFile("[Logger] start app", path);
  onLogLine(fileLine);
}

void Logger::fileLine(const std::string& line) {
  std::lock_guard lock(guard);
  if (!file.is_open()) return;
  const std::time_t now = Clock::wall() / 1000;
  char time[16];
  std::strftime(time, sizeof time, "%T", std::localtime(&now));
  file << time << ":" << redact(line) << std::endl;
}

void Logger::markedLine(const std::string& marker, const std::string& line) {
  const bool wanted = interestedIn.empty() || std::count(interestedIn.begin(), interestedIn.end(), marker);
  if (wanted) logLine(marker + ": " + line);
}

}  // namespace quorbel
