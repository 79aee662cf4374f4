#pragma once

#include "server/Services.h"

namespace quorbel {

// Tells the server that the player gives the credits he was asked for. One confirmation at a time: what is
// asked meanwhile is left out.
class Messages : public AbstractModel {
 public:
  static constexpr int TIMEOUT = 10000;  // milliseconds
  static Messages& instance();
  void confirmMessages(const Value::List& ids, Services::Reply callback);

 private:
  void onReply(const Value& reply);

  Services::Reply callback_;
  bool isPending_ = false;
};

}  // namespace quorbel
