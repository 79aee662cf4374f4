#pragma once

#include <string>
#include <vector>

#include "device/Callback.h"

namespace quorbel {

// Passes on the arguments with which the game was started, and those of later starts while it runs.
class InvokeHandler {
 public:
  using Arguments = std::vector<std::string>;
  using Listener = Callback<const Arguments&>;
  static InvokeHandler& inst();

  void addCallback(Listener callback) { callbacks_.push_back(std::move(callback)); }
  void removeCallback(const Listener& callback);
  void invoke(const Arguments& arguments);  // without arguments nobody is called

 private:
  std::vector<Listener> callbacks_;
};

}  // namespace quorbel
