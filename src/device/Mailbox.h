#pragma once

#include <functional>
#include <string>

#include "device/SystemService.h"

namespace quorbel {

// Between the starts of one program. Phones have none: they start it once, and bring it to the front
// themselves.
class Mailbox : public SystemService<Mailbox> {
 public:
  using Read = std::function<void(const std::string& text)>;  // between two frames

  // Hands the text to the program that works on that folder. False: there is none, and this is the one from
  // now on, which reads what later starts hand over.
  virtual bool deliver(const std::string& /*folder*/, const std::string& /*text*/, Read) { return false; }
  virtual void close() {}
};

}  // namespace quorbel
