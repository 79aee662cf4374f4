#pragma once

#include <vector>

#include "server/content/DBStatement.h"

namespace quorbel {

// What the server sends to bring the content up to date, as statements. The steps are run in their order.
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
  // Some records of one list in one statement.
  struct Group {
    std::vector<Value> records;
    DBStatement statement;
  };

  explicit ContentChanges(Value changes) : changes_(std::move(changes)) {}

  static const std::vector<Step>& steps();
  bool isWhole() const;  // has something of all that the game needs
  int expectedReports() const;
  std::vector<Group> groups(const Step& step) const;
  // A row that goes in whatever is there: for the records of a group that failed as a whole.
  static DBStatement singleRow(const Step& step, const Value& record);

 private:
  Value changes_;
};

}  // namespace quorbel
