#pragma once

#include <any>
#include <map>
#include <string>
#include <string_view>
#include <vector>

#include "device/Callback.h"

namespace quorbel {

class EventDispatcher;

// What listeners of "click", "close", "complete" and the like receive.
struct Event {
  std::string type;
  EventDispatcher* target = nullptr;
  std::any data;
};

// Base class of objects that raise events, each known by its name. Listeners are called at once, in the order
// in which they were added; adding one twice changes nothing. A listener may add or remove listeners, and
// destroy this object, while it is called.
class EventDispatcher : public Object {
 public:
  using Listener = Callback<const Event&>;

  void addEventListener(std::string_view type, Listener listener);
  void removeEventListener(std::string_view type, const Listener& listener);
  void removeEventListeners(std::string_view type = {});  // without a type: all
  void dispatchEvent(std::string_view type, std::any data = {});

 private:
  std::map<std::string, std::vector<Listener>, std::less<>> listeners_;
};

}  // namespace quorbel
