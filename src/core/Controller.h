#pragma once

#include <map>
#include <memory>
#include <string>
#include <typeindex>
#include <vector>

#include "core/Core.h"

namespace quorbel {

// Knows the elements that have registered with a name, and who listens to which notes. Only Core uses it.
class Controller {
 public:
  static Controller& getInstance();

  // Listeners that are added during a delivery still get the note. But when one is removed, another may be
  // skipped: so don't stop listening inside a handler, but on the next frame.
  void deliver(const Notification& note);
  void add(std::type_index note, const Core::NoteListener& listener);
  void remove(std::type_index note, const Core::NoteListener& listener);

  std::map<std::string, std::weak_ptr<Core>> coreElements;

 private:
  std::map<std::type_index, std::vector<Core::NoteListener>> listeners_;  // by the note's class
  int depth_ = 0;  // how many deliveries are under way, one inside the other
};

}  // namespace quorbel
