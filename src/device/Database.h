#pragma once

#include <functional>
#include <string>
#include <vector>

#include "device/Callback.h"
#include "device/Value.h"

namespace quorbel {

struct SqlError {
  std::string message;
  std::string details;
  int id = 0;
  bool isOfDisk() const;  // it is full, damaged or can't be written: no other statement will do better
};

// One SQLite file, worked on by one worker thread. Statements run one at a time in the order issued, and each
// reports exactly once, between frames: its rows (one map a row), or the error. Callbacks of owners that are
// gone are dropped.
class Database : public Object {
 public:
  using Rows = std::vector<Value>;  // empty when there are none
  using OnRows = Callback<const Rows&>;
  using OnError = Callback<const SqlError&>;

  ~Database() override;
  // Reads the whole file and fails when it is missing or damaged. `inMemory`: works on a copy that is gone
  // with this object.
  void open(const std::string& path, Callback<> opened, OnError failed, bool inMemory = false);
  void close(Callback<> closed = nullptr);  // after what was issued before
  bool isOpen() const { return open_; }
  void execute(std::string sql, std::vector<Value> bound, OnRows done, OnError failed = nullptr);

 private:
  struct Worker;
  std::shared_ptr<Worker> worker_;
  bool open_ = false;
};

}  // namespace quorbel
