#pragma once

#include <functional>
#include <string>

#include "device/SystemService.h"

namespace quorbel {

// Lets a program that is started a second time hand its arguments to the one that runs already. Phones don't
// need this: they start a program only once, and bring it to the front themselves.
class Mailbox : public SystemService<Mailbox> {
 public:
  using Read = std::function<void(const std::string& text)>;  // called between two frames

  // Hands the text to the program that already runs with that data folder. Returns false if there is none:
  // then this program is the running one, and `read` gets what later starts hand over.
  virtual bool deliver(const std::string& /*folder*/, const std::string& /*text*/, Read) { return false; }
  virtual void close() {}
};

}  // namespace quorbel
