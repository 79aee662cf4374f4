#pragma once

#include <string>
#include <type_traits>
#include <vector>

namespace quorbel {

// Writes the log file of test builds, which also gets every line of the console. Secrets are masked.
class Logger {
 public:
  // Begins a new log.txt in this folder. With `useLog` off there is no file.
  static void open(const std::string& folder, bool useLog = true);

  template <class... Args>
  static void logToFile(const Args&... args) {
    fileLine(joined(", ", args...));
  }
  template <class... Args>
  static void log(const std::string& marker, const Args&... args) {
    markedLine(marker, joined(" ", args...));
  }

  static std::vector<std::string> interestedIn;  // the markers whose lines log() prints; when empty, all

 private:
  static std::string text(const std::string& value) { return value; }
  template <class T>
  requires std::is_arithmetic_v<T>
  static std::string text(T value) { return std::to_string(value); }
  template <class... Args>
  static std::string joined(const char* separator, const Args&... args) {
    std::string line;
    ((line += (line.empty() ? "" : separator) + text(args)), ...);
    return line;
  }
  static void fileLine(const std::string& line);
  static void markedLine(const std::string& marker, const std::string& line);
};

}  // namespace quorbel
