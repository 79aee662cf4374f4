#include "core/Controller.h"

#include "device/contains.h"

namespace quorbel {

Controller& Controller::getInstance() {
  static Controller controller;
  return controller;
}

void Controller::deliver(const Notification& note) {
  struct Walk {
    explicit Walk(int& depth) : depth(depth) { ++depth; }
    ~Walk() { --depth; }
    int& depth;
  } const walk(depth_);
  for (std::size_t i = 0;; ++i) {
    auto list = listeners_.find(typeid(note));
    if (list == listeners_.end() || i >= list->second.size()) return;
    const auto listener = list->second[i];
    listener(note);
  }
}

void Controller::add(std::type_index note, const Core::NoteListener& listener) {
  auto& list = listeners_[note];
  // Objects that are gone make room, but never under a delivery: the places must stay.
  if (depth_ == 0) std::erase_if(list, [](const auto& known) { return known.expired(); });
  if (!contains(list, listener)) list.push_back(listener);
}

void Controller::remove(std::type_index note, const Core::NoteListener& listener) {
  auto list = listeners_.find(note);
  if (list == listeners_.end()) return;
  std::erase(list->second, listener);
  if (list->second.empty()) listeners_.erase(list);
}

}  // namespace quorbel
