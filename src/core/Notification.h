#pragma once

#include <any>
#include <string>

namespace quorbel {

// Base class of all notes. A note tells the rest of the game that something has happened or is wanted. Each
// kind is a class of its own (see notes/GameNotes.h), which declares its NAME and hands it to this
// constructor. Whoever listens to a kind gets no others.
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
