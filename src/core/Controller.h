#pragma once

#include <map>
#include <memory>
#include <string>
#include <vector>

#include "core/Core.h"

namespace quorbel {

// The one registry of named elements and table of note listeners. Only Core uses it.
class Controller {
 public:
  static Controller& getInstance();

  // Walks the live list: a listener added meanwhile is called in the same delivery, and one that leaves moves
  // the later ones up a place, so whoever stops listening from inside a delivery does it on the next frame.
  void deliver(const Notification& note);
  void add(std::string_view noteName, Core::NoteListener listener);
  void remove(std::string_view noteName, const Core::NoteListener& listener);

  std::map<std::string, std::weak_ptr<Core>> coreElements;

 private:
  std::map<std::string, std::vector<Core::NoteListener>, std::less<>> listeners_;
  int depth_ = 0;  // deliveries under way
};

}  // namespace quorbel
