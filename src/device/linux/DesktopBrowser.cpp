/*
 * Hands an address to xdg-open as a separate process and reports only whether that process could
 * be started, not whether a page opened.
 */
#include "device/linux/DesktopBrowser.h"

#include <spawn.h>
#include <unistd.h>

#include <csignal>

namespace quorbel {

bool DesktopBrowser::open(const std::string& address) {
  std::signal(SIGCHLD, SIG_IGN);  // nobody waits for the opener
  std::string program = "xdg-open", argument = address;
  char* arguments[] = {program.data(), argument.data(), nullptr};
  pid_t process = 0;
  return ::posix_spawnp(&process, program.c_str(), nullptr, nullptr, arguments, environ) == 0;
}

}  // namespace quorbel
