#pragma once

#include <any>
#include <string>

namespace quorbel {

// Base of every note. Listeners register for a note's name, which each class declares as NAME and hands to
// this base (see notes/GameNotes.h).
class Notification {
 public:
  explicit Notification(const char* name, std::any data = {}) : data(std::move(data)), name_(name) {}
  virtual ~Notification() = default;
  const char* name() const { return name_; }

  template <class Note>
  const Note& as() const {
    return static_cast<const Note&>(*this);
  }

  std::any data;

 private:
  const char* name_;
};

}  // namespace quorbel
