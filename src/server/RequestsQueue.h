#pragma once

#include <any>
#include <vector>

#include "device/Callback.h"
#include "device/Value.h"

namespace quorbel {

// Sends calls to the server, one after the other, with the user's token. The last one that was pushed goes
// first.
class RequestsQueue : public Object {
 public:
  // Gets the server's reply and the `extra` of the entry.
  using OnReply = Callback<const Value&, const std::any&>;
  struct Entry {
    std::string api;
    Value data;
    std::string method = "POST";
    OnReply callback;
    std::any extra = {};  // see pushRespons()
  };
  struct Result {
    int errorCount = 0, successCount = 0;
  };
  using OnDone = Callback<const Result&>;

  void push(Entry entry) { entries_.push_back(std::move(entry)); }
  // Sets the `extra` of the entry that was pushed last.
  void pushRespons(std::any extra) { entries_.back().extra = std::move(extra); }
  void start(OnDone done);  // sends all entries; does nothing while they are being sent
  void clear() { entries_.clear(); }
  int length() const { return int(entries_.size()); }
  bool inProgress() const { return inProgress_; }

 private:
  void sendNext();
  void onComplete(const Value& reply);

  std::vector<Entry> entries_;
  Entry current_;
  OnDone done_;
  Result result_;
  bool inProgress_ = false;
};

}  // namespace quorbel
