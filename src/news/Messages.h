#pragma once

#include "server/Services.h"

namespace quorbel {

// Tells the server that the player gives the credits that friends have asked him for. While the server hasn't
// answered, further calls are ignored.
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
