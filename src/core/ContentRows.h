#pragma once

#include <functional>
#include <string>

#include "device/Database.h"

namespace quorbel {

// Lets this folder read the content database, which a higher folder opens. That folder sets `query` before
// the first read. If the database is closed, neither callback is called.
struct ContentRows {
  using Query = std::function<void(const std::string& sql, Database::OnRows done, Database::OnError failed)>;
  static inline Query query;
};

}  // namespace quorbel
