#pragma once

#include <string>
#include <vector>

#include "device/Value.h"

struct sqlite3;

namespace quorbel {

// The data of the stand-in server: an SQLite file, asked one statement at a time.
class Records {
 public:
  explicit Records(const std::string& file);  // made when missing
  ~Records();
  std::vector<Value> ask(const std::string& sql, const std::vector<Value>& bound = {});
  Value one(const std::string& sql, const std::vector<Value>& bound = {});  // the first row, or null

 private:
  sqlite3* file_ = nullptr;
};

}  // namespace quorbel
