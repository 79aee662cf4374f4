#include "device/EventDispatcher.h"

#include "device/contains.h"

namespace quorbel {

void EventDispatcher::addEventListener(std::string_view type, Listener listener) {
  auto& list = listeners_[std::string(type)];
  std::erase_if(list, [](const Listener& l) { return l.expired(); });
  if (!contains(list, listener)) list.push_back(std::move(listener));
}

void EventDispatcher::removeEventListener(std::string_view type, const Listener& listener) {
  auto found = listeners_.find(type);
  if (found != listeners_.end()) std::erase(found->second, listener);
}

void EventDispatcher::removeEventListeners(std::string_view type) {
  if (type.empty()) {
    listeners_.clear();
  } else if (auto found = listeners_.find(type); found != listeners_.end()) {
    found->second.clear();
  }
}

void EventDispatcher::dispatchEvent(std::string_view type, std::any data) {
  auto found = listeners_.find(type);
  if (found == listeners_.end()) return;
  const auto self = weak_from_this().lock();  // a listener may drop the last reference to this object
  const auto called = found->second;
  const Event event{std::string(type), this, std::move(data)};
  for (const auto& listener : called) {
    // One that was removed by an earlier listener is not called any more.
    auto now = listeners_.find(event.type);
    if (now == listeners_.end()) return;
    if (contains(now->second, listener)) listener(event);
  }
}

}  // namespace quorbel
