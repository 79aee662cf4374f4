#pragma once

#include <vector>

#include "server/content/DBStatement.h"

namespace quorbel {

// Turns the changes that the server sends for the content into SQL statements. The steps must be run in their
// order.
class ContentChanges {
 public:
  static constexpr std::size_t WRITTEN_TOGETHER = 401, DELETED_TOGETHER = 400;
  enum class Operation { Insert, Replace, Delete, DeleteLinks };
  struct Step {
    const char* list;
    const char* table;
    Operation operation;
    bool writes() const { return operation == Operation::Insert || operation == Operation::Replace; }
  };
  // Some records of one list, which are written or deleted by one statement.
  struct Group {
    std::vector<Value> records;
    DBStatement statement;
  };

  explicit ContentChanges(Value changes) : changes_(std::move(changes)) {}

  static const std::vector<Step>& steps();
  bool isWhole() const;  // whether the changes alone are enough to play with
  int expectedReports() const;
  std::vector<Group> groups(const Step& step) const;
  // Writes one record, over an old row if there is one: for the records of a group that has failed as a
  // whole.
  static DBStatement singleRow(const Step& step, const Value& record);

 private:
  Value changes_;
};

}  // namespace quorbel
