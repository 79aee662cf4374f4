#pragma once

#include <functional>
#include <string>

#include "device/Database.h"

namespace quorbel {

// How this folder reads the content database, which a higher one opens: that one hands in `query` before the
// first read. When the database is closed neither callback comes.
struct ContentRows {
  using Query = std::function<void(const std::string& sql, Database::OnRows done, Database::OnError failed)>;
  static inline Query query;
};

}  // namespace quorbel
