#include "tutorial/CallbackPool.h"

#include <algorithm>

#include "device/Log.h"
#include "stage/Stage.h"

namespace quorbel {

void CallbackPool::push(Callback<> call, const std::string& key) {
  if (std::any_of(direct_.begin(), direct_.end(), [&](const Entry& entry) { return entry.key == key; }))
    return logLine("method already is pushed");
  direct_.push_back({key, std::move(call)});
}

void CallbackPool::run(std::vector<Entry>& waiting) {
  const auto calls = std::exchange(waiting, {});
  for (auto entry = calls.rbegin(); entry != calls.rend(); ++entry) entry->call();
}

void CallbackPool::release() {
  run(direct_);
  if (!nextFrame_.empty()) Stage::current()->clock()->delayCall({this, [this] { run(nextFrame_); }}, 0);
}

}  // namespace quorbel
