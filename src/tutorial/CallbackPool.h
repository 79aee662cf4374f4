#pragma once

#include <string>
#include <vector>

#include "device/Callback.h"

namespace quorbel {

// Keeps calls that have to wait until the guide has gone. release() makes them, the latest first. Calls that
// are added meanwhile wait for the next release().
class CallbackPool : public Object {
 public:
  // Does nothing if a call with the same key is waiting already: three quick taps start one game, not three.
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
