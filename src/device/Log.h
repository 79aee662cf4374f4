#pragma once

#include <functional>
#include <string>

namespace quorbel {

// Writes a line to the log: to the listener, which keeps the log file, and to the console if that is wanted.
// Secrets are masked (see Redact.h).
void logLine(const std::string& line);
void logToConsole(bool wanted);
void onLogLine(std::function<void(const std::string&)> listener);

}  // namespace quorbel
