#pragma once

#include <any>
#include <string>

namespace quorbel {

// Base of every note. Each kind is a class of its own (see notes/GameNotes.h), and its listeners get no
// other; it declares what it is called as NAME and hands that to this base.
class Notification {
 public:
  explicit Notification(const char* name, std::any data = {}) : data(std::move(data)), name_(name) {}
  virtual ~Notification() = default;
  const char* name() const { return name_; }

  std::any data;

 private:
  const char* name_;
};

}  // namespace quorbel
