#pragma once

#include "core/AbstractCommand.h"
#include "device/Http.h"
#include "device/Timer.h"

namespace quorbel {

// Finds out within 15 seconds whether an address can be reached. The callback gets a map whose `status` is
// true or false. Without an address it tries a public page, or the game's own server if the build names none.
class CheckInternetConnectionCommand : public AbstractCommand {
 public:
  static constexpr double TIMEOUT = 15000;  // milliseconds

  void execute(Callback<const Value&> callback, std::string url = "");

 private:
  void finish(bool reachable);

  Callback<const Value&> callback_;
  std::shared_ptr<Timer> timer_;
  std::shared_ptr<Http> probe_;
};

}  // namespace quorbel
