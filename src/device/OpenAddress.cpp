#include "device/OpenAddress.h"

#include <fcntl.h>
#include <spawn.h>
#include <unistd.h>

#include <algorithm>
#include <array>
#include <csignal>

#include "device/Log.h"

extern char** environ;

namespace quorbel {

namespace {
std::vector<std::string>* recorded = nullptr;
}

bool openAddress(const std::string& address) {
  constexpr std::array<std::string_view, 5> schemes{"http://", "https://", "mailto:", "market://",
                                                    "itms-apps://"};
  const bool known = std::any_of(schemes.begin(), schemes.end(),
                                 [&](std::string_view scheme) { return address.starts_with(scheme); });
  if (!known || std::any_of(address.begin(), address.end(), [](unsigned char c) { return c < ' '; })) {
    logLine("[OpenAddress], refused, " + address);
    return false;
  }
  if (recorded) {
    recorded->push_back(address);
    return true;
  }
  std::signal(SIGCHLD, SIG_IGN);  // nobody waits for the opener
  std::string program = "xdg-open", argument = address;
  char* arguments[] = {program.data(), argument.data(), nullptr};
  pid_t process = 0;
  return ::posix_spawnp(&process, program.c_str(), nullptr, nullptr, arguments, environ) == 0;
}

void recordAddresses(std::vector<std::string>* list) { recorded = list; }

}  // namespace quorbel
