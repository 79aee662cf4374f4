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
  // Whether the disk is full or can't be written, or the file is damaged: other statements will fail, too.
  bool isOfDisk() const;
};

// An SQLite file with a thread of its own. Statements run one at a time, in the order in which they are
// issued. Each calls back exactly once, between two frames, with its rows or with an error.
class Database : public Object {
 public:
  using Rows = std::vector<Value>;  // one map for each row
  using OnRows = Callback<const Rows&>;
  using OnError = Callback<const SqlError&>;

  ~Database() override;
  // Reads the whole file, and fails if it is missing or damaged. With `inMemory` it works on a copy in
  // memory, and the file never changes.
  void open(const std::string& path, Callback<> opened, OnError failed, bool inMemory = false);
  void close(Callback<> closed = nullptr);  // once all statements issued before are done
  bool isOpen() const { return open_; }
  void execute(std::string sql, std::vector<Value> bound, OnRows done, OnError failed = nullptr);

 private:
  struct Worker;
  std::shared_ptr<Worker> worker_;
  bool open_ = false;
};

}  // namespace quorbel
