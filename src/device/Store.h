#pragma once

#include <memory>
#include <string>

#include "device/Callback.h"
#include "device/Value.h"

namespace quorbel {

// A named key-value store on this device. All users of a name share one record; every change outlives the
// program at once (see Journal), or once there is room. What can't be read is set aside. Names may hold "/".
class Store {
 public:
  static std::shared_ptr<Store> open(const std::string& name);
  static std::shared_ptr<Store> openProtected(const std::string& name);  // encrypted on disk: for credentials
  // Tells once in a run that something could not be kept; at once when that has happened already.
  static void onLoss(Callback<> tell);
  static void forgetAll();  // tests: read everything anew, as after a restart

  Value load() const { return Value(fields_); }  // a copy; an empty map when nothing was saved
  const Value& get(std::string_view key) const;
  bool save(const Value& fields);  // merges the given fields, never removes others
  bool erase(std::string_view key);
  bool clear();
  // For the day when the record is damaged: what it was before each change, or all of it twice.
  void keepPrevious() { keepsPrevious_ = true; }
  void keepCopy();

 private:
  Store(std::string path, bool isProtected);
  bool read(const std::string& path);
  bool flush();

  std::string path_;
  bool protected_, keepsPrevious_ = false, keepsCopy_ = false;
  bool locked_ = false;  // what is on disk waits for its key: this run keeps its own record in memory
  Value::Map fields_;
};

}  // namespace quorbel
