#pragma once

#include <string>
#include <vector>

#include "device/Database.h"

namespace quorbel {

// One SQL statement with its bound values. Results arrive later, in the order in which statements were run.
struct DBStatement {
  std::string text;
  std::vector<Value> values;

  void run(Database& database, Database::OnRows done, Database::OnError failed) const;
};

}  // namespace quorbel
