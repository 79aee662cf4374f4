#include "backend/Records.h"

#include <sqlite3.h>

#include <stdexcept>

namespace quorbel {

namespace {
constexpr int PATIENCE = 5000;  // milliseconds, while somebody else looks into the file
}

Records::Records(const std::string& file) {
  if (sqlite3_open(file.c_str(), &file_) != SQLITE_OK) throw std::runtime_error("cannot open " + file);
  sqlite3_busy_timeout(file_, PATIENCE);
  ask("PRAGMA synchronous = OFF");  // nobody's progress depends on it
}

Records::~Records() { sqlite3_close(file_); }

std::vector<Value> Records::ask(const std::string& sql, const std::vector<Value>& bound) {
  sqlite3_stmt* statement = nullptr;
  if (sqlite3_prepare_v2(file_, sql.c_str(), -1, &statement, nullptr) != SQLITE_OK) {
    throw std::runtime_error(sqlite3_errmsg(file_));
  }
  for (std::size_t i = 0; i < bound.size(); ++i) {
    const std::string text = bound[i].isMap() || bound[i].isList() ? bound[i].json() : bound[i].text();
    sqlite3_bind_text(statement, int(i) + 1, text.c_str(), -1, SQLITE_TRANSIENT);
  }
  std::vector<Value> rows;
  int step = 0;
  while ((step = sqlite3_step(statement)) == SQLITE_ROW) {
    Value row;
    for (int i = 0; i < sqlite3_column_count(statement); ++i) {
      const char* name = sqlite3_column_name(statement, i);
      if (sqlite3_column_type(statement, i) == SQLITE_INTEGER) {
        row.set(name, static_cast<long long>(sqlite3_column_int64(statement, i)));
      } else if (const auto* text = sqlite3_column_text(statement, i)) {
        row.set(name, reinterpret_cast<const char*>(text));
      }
    }
    rows.push_back(std::move(row));
  }
  sqlite3_finalize(statement);
  if (step != SQLITE_DONE) throw std::runtime_error(sqlite3_errmsg(file_));
  return rows;
}

Value Records::one(const std::string& sql, const std::vector<Value>& bound) {
  const auto rows = ask(sql, bound);
  return rows.empty() ? Value() : rows.front();
}

}  // namespace quorbel
