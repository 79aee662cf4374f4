#pragma once

#include <string>

#include "device/Mailbox.h"

namespace quorbel {

// A mailbox made of a socket, which lies in the program's data folder.
class DesktopMailbox : public Mailbox {
 public:
  bool deliver(const std::string& folder, const std::string& text, Read read) override;
  void close() override;

 private:
  void receive(const Read& read) const;

  int socket_ = -1, folder_ = -1;
  std::string path_;
};

}  // namespace quorbel
