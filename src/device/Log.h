#pragma once

#include <functional>
#include <string>

namespace quorbel {

// One line to the console of development builds and to whoever listens (the log file). Redacted.
void logLine(const std::string& line);
void onLogLine(std::function<void(const std::string&)> listener);

}  // namespace quorbel
