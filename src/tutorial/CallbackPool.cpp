#include "tutorial/CallbackPool.h"

#include <algorithm>

#include "device/Log.h"

namespace quorbel {

void CallbackPool::push(Callback<> call, const std::string& key) {
  if (std::any_of(waiting_.begin(), waiting_.end(), [&](const Entry& entry) { return entry.key == key; }))
    return logLine("method already is pushed");
  waiting_.push_back({key, std::move(call)});
}

void CallbackPool::release() {
  const auto calls = std::exchange(waiting_, {});
  for (auto entry = calls.rbegin(); entry != calls.rend(); ++entry) entry->call();
}

}  // namespace quorbel
