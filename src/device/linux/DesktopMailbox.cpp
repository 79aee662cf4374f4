#include "device/linux/DesktopMailbox.h"

#include <fcntl.h>
#include <sys/socket.h>
#include <sys/un.h>
#include <unistd.h>

#include <cerrno>
#include <cstring>
#include <utility>

#include "device/EventLoop.h"

namespace quorbel {

bool DesktopMailbox::deliver(const std::string& folder, const std::string& text, Read read) {
  // An address holds about a hundred characters, the path of a folder any number: this one is always short.
  folder_ = ::open(folder.c_str(), O_PATH | O_DIRECTORY | O_CLOEXEC);
  path_ = "/proc/self/fd/" + std::to_string(folder_) + "/running";
  sockaddr_un address{};
  address.sun_family = AF_UNIX;
  std::strcpy(address.sun_path, path_.c_str());
  const auto* place = reinterpret_cast<const sockaddr*>(&address);
  socket_ = ::socket(AF_UNIX, SOCK_DGRAM | SOCK_CLOEXEC, 0);

  // One that hangs runs nevertheless, though its mailbox is full.
  if (::sendto(socket_, text.data(), text.size(), MSG_DONTWAIT, place, sizeof address) >= 0) return true;
  if (errno == EAGAIN) return true;
  ::unlink(path_.c_str());  // left by one that ended suddenly
  if (::bind(socket_, place, sizeof address) == 0)
    EventLoop::onTurn(this, [this, read = std::move(read)] { receive(read); });
  return false;
}

void DesktopMailbox::receive(const Read& read) const {
  char text[4096];
  for (ssize_t length; (length = ::recv(socket_, text, sizeof text, MSG_DONTWAIT)) >= 0;)
    read(std::string(text, std::size_t(length)));
}

void DesktopMailbox::close() {
  if (socket_ < 0) return;
  EventLoop::removeTurn(this);
  ::close(std::exchange(socket_, -1));
  ::unlink(path_.c_str());
  ::close(folder_);
}

}  // namespace quorbel
