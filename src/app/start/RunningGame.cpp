#include "app/start/RunningGame.h"

#include <fcntl.h>
#include <sys/socket.h>
#include <sys/un.h>
#include <unistd.h>

#include <cstring>
#include <sstream>

#include "app/links/InvokeHandler.h"
#include "device/EventLoop.h"
#include "device/Window.h"

namespace quorbel {

namespace {

int mailbox = -1, folder = -1;
sockaddr_un address{};

void readMail() {
  char text[4096];
  for (ssize_t length; (length = ::recv(mailbox, text, sizeof text, MSG_DONTWAIT)) >= 0;) {
    std::istringstream lines(std::string(text, std::size_t(length)));
    InvokeHandler::Arguments arguments;
    for (std::string line; std::getline(lines, line);) arguments.push_back(line);
    Window::raise();
    InvokeHandler::inst().invoke(arguments);
  }
}

}  // namespace

bool RunningGame::takesOver(const std::string& dataFolder, const std::vector<std::string>& arguments) {
  // An address holds about a hundred characters, the path of a folder any number: this one is always short.
  folder = ::open(dataFolder.c_str(), O_PATH | O_DIRECTORY | O_CLOEXEC);
  const std::string path = "/proc/self/fd/" + std::to_string(folder) + "/running";
  address.sun_family = AF_UNIX;
  std::strcpy(address.sun_path, path.c_str());
  const auto* place = reinterpret_cast<const sockaddr*>(&address);
  mailbox = ::socket(AF_UNIX, SOCK_DGRAM | SOCK_CLOEXEC, 0);

  std::string text;
  for (const auto& argument : arguments) text += argument + "\n";
  if (::sendto(mailbox, text.data(), text.size(), 0, place, sizeof address) >= 0) return true;
  ::unlink(address.sun_path);  // left by one that ended suddenly
  if (::bind(mailbox, place, sizeof address) == 0) EventLoop::onTurn(&mailbox, readMail);
  return false;
}

void RunningGame::end() {
  if (mailbox < 0) return;
  EventLoop::removeTurn(&mailbox);
  ::close(mailbox);
  ::unlink(address.sun_path);
  ::close(folder);
}

}  // namespace quorbel
