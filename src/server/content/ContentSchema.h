#pragma once

#include <string>
#include <vector>

namespace quorbel {

// The tables that the server keeps up to date, with their columns in the order in which rows are written. The
// first column is the key.
struct ContentTable {
  const char* name;
  std::vector<const char*> columns;
};

const std::vector<ContentTable>& contentTables();
const ContentTable& contentTable(const std::string& name);

}  // namespace quorbel
