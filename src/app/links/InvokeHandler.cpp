#include "app/links/InvokeHandler.h"

#include <algorithm>

namespace quorbel {

InvokeHandler& InvokeHandler::inst() {
  static InvokeHandler handler;
  return handler;
}

void InvokeHandler::removeCallback(const Listener& callback) {
  const auto first = std::find(callbacks_.begin(), callbacks_.end(), callback);
  if (first != callbacks_.end()) callbacks_.erase(first);
}

void InvokeHandler::invoke(const Arguments& arguments) {
  if (arguments.empty()) return;
  const auto called = callbacks_;
  for (const auto& callback : called) callback(arguments);
}

}  // namespace quorbel
