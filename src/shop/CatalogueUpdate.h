#pragma once

#include "device/Callback.h"
#include "device/Value.h"

namespace quorbel {

// Brings the catalogue up to date: the server says what is offered, then the store at what price. Whoever
// waits for it is told once. A new one takes the place of one that still runs.
class CatalogueUpdate : public Object {
 public:
  using OnDone = Callback<bool>;  // false: the items are those of last time
  explicit CatalogueUpdate(Callback<const Value&> answered) : answered_(std::move(answered)) {}

  void start(OnDone done);   // the server's answer goes to `answered`, which asks the store
  void cancel();             // nobody is told
  void end(bool succeeded);  // the store has answered
  bool isAwaited() const { return bool(done_); }

 private:
  void onReply(const Value& reply);

  Callback<const Value&> answered_;
  OnDone done_;
  int request_ = -1;
  bool isFresh_ = false;  // the server has answered the last request
};

}  // namespace quorbel
