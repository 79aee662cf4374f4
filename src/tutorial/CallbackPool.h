#pragma once

#include <string>
#include <vector>

#include "device/Callback.h"

namespace quorbel {

// Calls that wait until the guide has finished speaking. The one that came last goes first. What is added
// while they run waits for the next time.
class CallbackPool : public Object {
 public:
  // One that waits already, by its key, isn't taken again: impatient fingers start one game, not three.
  void push(Callback<> call, const std::string& key);
  void release();

 private:
  struct Entry {
    std::string key;
    Callback<> call;
  };
  std::vector<Entry> waiting_;
};

}  // namespace quorbel
