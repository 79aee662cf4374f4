#pragma once

#include "device/Callback.h"
#include "device/Value.h"

namespace quorbel {

// Brings the catalogue up to date: asks the server what is for sale, then has the store asked for the prices.
// An update that is started while another one runs replaces it.
class CatalogueUpdate : public Object {
 public:
  using OnDone = Callback<bool>;  // false: the update has failed, and the catalogue is that of last time

  // `answered` gets the server's answer and has to ask the store for the prices.
  explicit CatalogueUpdate(Callback<const Value&> answered) : answered_(std::move(answered)) {}

  void start(OnDone done);  // `done` is called once, unless it is replaced or the update is cancelled
  void cancel();
  void end(bool succeeded);  // to be called when the store has answered
  bool isAwaited() const { return bool(done_); }

 private:
  void onReply(const Value& reply);

  Callback<const Value&> answered_;
  OnDone done_;
  int request_ = -1;
  bool isFresh_ = false;  // whether the server has answered the last request
};

}  // namespace quorbel
