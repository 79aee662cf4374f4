#pragma once

#include <map>
#include <memory>
#include <string>
#include <typeindex>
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
  void add(std::type_index note, const Core::NoteListener& listener);
  void remove(std::type_index note, const Core::NoteListener& listener);

  std::map<std::string, std::weak_ptr<Core>> coreElements;

 private:
  std::map<std::type_index, std::vector<Core::NoteListener>> listeners_;  // by the note's class
  int depth_ = 0;                                                         // deliveries under way
};

}  // namespace quorbel
