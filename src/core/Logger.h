#pragma once

#include <string>
#include <type_traits>
#include <vector>

namespace quorbel {

// The log of test builds. Its file also takes every line of the console; everything is redacted on its way.
class Logger {
 public:
  // Opens and empties log.txt in the folder; with `useLog` off there is no file.
  static void open(const std::string& folder, bool useLog = true);

  template <class... Args>
  static void logToFile(const Args&... args) {
    fileLine(joined(", ", args...));
  }
  template <class... Args>
  static void log(const std::string& marker, const Args&... args) {
    markedLine(marker, joined(" ", args...));
  }

  static std::vector<std::string> interestedIn;  // markers that `log` prints; none: all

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
