#pragma once

#include <functional>
#include <string>

namespace quorbel {

// One line to whoever listens (the log file) and, when asked, to the console. Redacted.
void logLine(const std::string& line);
void logToConsole(bool wanted);
void onLogLine(std::function<void(const std::string&)> listener);

}  // namespace quorbel
