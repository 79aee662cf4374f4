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

// Raises named events: synchronous, in registration order, without bubbling. The same listener is kept once;
// listeners may add, remove or dispose anything while they are called.
class EventDispatcher : public Object {
 public:
  using Listener = Callback<const Event&>;

  void addEventListener(std::string_view type, Listener listener);
  void removeEventListener(std::string_view type, const Listener& listener);
  void removeEventListeners(std::string_view type = {});
  void dispatchEvent(std::string_view type, std::any data = {});

 private:
  std::map<std::string, std::vector<Listener>, std::less<>> listeners_;
};

}  // namespace quorbel
